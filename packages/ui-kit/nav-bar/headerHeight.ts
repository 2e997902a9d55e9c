import { getOS } from '@pelloq/platform/system';

/** Height of a header below the status bar. */
export const HEADER_HEIGHT = getOS() === 'android' ? 48 : 44;
