import { installer } from './installer';

export type * from './types';

export const { installPackage } = installer;
