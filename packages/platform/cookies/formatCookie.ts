export type Cookie = { name: string; value?: string };

/** Formats a cookie as "name=value". Characters that would end the value are percent-encoded. */
export const formatCookie = ({ name, value = '' }: Cookie) => `${name}=${encodeCookieValue(value)}`;

export const encodeCookieValue = (value: string) => value.replace(/[;\r\n]/g, encodeURIComponent);
