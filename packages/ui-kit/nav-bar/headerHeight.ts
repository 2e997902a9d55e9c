import { getOS } from '@pelloq/platform/system';

/**
 * Height of a header that a screen renders itself, without the status bar. Headers of the navigation stack have their
 * own constant in `@pelloq/navigation`.
 */
export const HEADER_HEIGHT = getOS() === 'android' ? 48 : 44;
