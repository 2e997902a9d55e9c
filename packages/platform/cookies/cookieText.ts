export type Cookie = { name: string; value?: string };

/** "name=value"; what would end the value is percent-encoded. */
export const cookieText = ({ name, value = '' }: Cookie) => `${name}=${encodeValue(value)}`;

export const encodeValue = (value: string) => value.replace(/[;\r\n]/g, encodeURIComponent);
