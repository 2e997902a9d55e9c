import { getOS } from '@pelloq/platform/system';

export const HEADER_HEIGHT = getOS() === 'android' ? 48 : 44;
