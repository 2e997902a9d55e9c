import { analytics } from './analytics';

export type * from './types';

export const { umeng, callSensors } = analytics;
