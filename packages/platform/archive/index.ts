import { archive } from './archive';

export type * from './types';

export const { unzip } = archive;
