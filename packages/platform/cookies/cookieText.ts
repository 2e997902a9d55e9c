export type Cookie = { name: string; value?: string };

/** Formats a cookie as "name=value". Characters that would end the value are percent-encoded. */
export const cookieText = ({ name, value = '' }: Cookie) => `${name}=${encodeValue(value)}`;

export const encodeValue = (value: string) => value.replace(/[;\r\n]/g, encodeURIComponent);
