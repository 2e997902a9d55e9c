import type { Cookie } from './types';

/** "name=value"; what would end the value is percent-encoded. */
export const cookieText = ({ name, value = '' }: Cookie) => `${name}=${value.replace(/[;\r\n]/g, encodeURIComponent)}`;
