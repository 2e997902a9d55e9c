import { randomBytes } from '@pelloq/platform/system';
import { md5 } from 'js-md5';

// Without characters that look alike.
const alphabet = 'ABCDEFGHJKMNPQRSTWXYZabcdefhijkmnprstwxyz2345678';

/** From a source made for secrets. A byte above the last whole round of the alphabet would favour its beginning. */
export function genRandomString() {
  const usable = 256 - (256 % alphabet.length);
  let text = '';
  while (text.length < 32) {
    const [byte] = randomBytes(1);
    if (byte < usable) text += alphabet[byte % alphabet.length];
  }
  return text;
}

/** Whatever the names of the values, they are signed in the order of their texts. */
export const genSign = (values: Record<string, string>) => md5(Object.values(values).sort().join(''));
