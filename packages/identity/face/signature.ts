import { getRandomBytes } from '@pelloq/platform/system';
import { md5 } from 'js-md5';

// Characters for random strings. Those that look alike, such as 0 and O, are missing.
const alphabet = 'ABCDEFGHJKMNPQRSTWXYZabcdefhijkmnprstwxyz2345678';

/**
 * Generates a random string from cryptographically secure bytes. Skips high byte values, which would make the first
 * characters of the alphabet more likely.
 */
export function genRandomString() {
  const usable = 256 - (256 % alphabet.length);
  let text = '';
  while (text.length < 32) {
    const [byte] = getRandomBytes(1);
    if (byte < usable) text += alphabet[byte % alphabet.length];
  }
  return text;
}

/** Returns the signature for a face check: the MD5 hash of the values in alphabetical order, without their keys. */
export const genSign = (values: Record<string, string>) => md5(Object.values(values).sort().join(''));
