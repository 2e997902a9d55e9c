import { face } from './face';

export type * from './types';

export const { verifyFace } = face;
