import { analytics } from './analytics';

export type * from './types';

export const { umeng, callSensorsModule } = analytics;
