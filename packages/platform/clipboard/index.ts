import { clipboard } from './clipboard';

export type * from './types';

export const { copyText } = clipboard;
