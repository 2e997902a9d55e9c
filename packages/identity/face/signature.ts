import { md5 } from 'js-md5';

// Without characters that look alike.
const alphabet = 'ABCDEFGHJKMNPQRSTWXYZabcdefhijkmnprstwxyz2345678';

export const genRandomString = () =>
  Array.from({ length: 32 }, () => alphabet[Math.floor(Math.random() * alphabet.length)]).join('');

/** Whatever the names of the values, they are signed in the order of their texts. */
export const genSign = (values: Record<string, string>) => md5(Object.values(values).sort().join(''));
