// Browser detection. In the phone app, all three functions return false.
const userAgent = () => globalThis.navigator?.userAgent ?? '';

export const isAndroid = () => /Android|Adr/.test(userAgent());

export const isIOS = () => /\(i[^;]+;(?: U;)? CPU.+Mac OS X/.test(userAgent());

export const isWeiXin = () => userAgent().toLowerCase().includes('micromessenger');
