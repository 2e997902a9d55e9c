import { getOS } from '@pelloq/platform/system';

/** Height below the status bar of a header that a screen draws itself. That of `@pelloq/navigation` is the stack's. */
export const HEADER_HEIGHT = getOS() === 'android' ? 48 : 44;
