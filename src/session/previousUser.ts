import { jsonLike, KeyValueStorage } from '@pelloq/platform/storage';
import { keptUntil } from './kept';

const key = 'KEY_LAST_USER';

/** Called with each successful login: another user than the last one starts without the last one's data. */
export function rememberUser(loginName: string) {
  const trace = traceOf(loginName);
  if (storedTraces().includes(trace)) return;
  for (const name of KeyValueStorage.getAllKeys()) {
    if (keptUntil(name) !== 'always') KeyValueStorage.removeItem(name);
  }
  KeyValueStorage.setItem(key, JSON.stringify([trace]));
}

/** The signed-in user's other names, so that signing in by phone after signing in by account counts as the same user. */
export function rememberNames(names: (string | undefined)[]) {
  const known = new Set([...storedTraces(), ...names.filter(name => name !== undefined).map(traceOf)]);
  KeyValueStorage.setItem(key, JSON.stringify([...known]));
}

/** For when they may become somebody else's: whoever signs in next counts as another user. */
export const forgetNames = () => KeyValueStorage.setItem(key, '[]');

/** An earlier version has stored no traces. */
export const hasTraces = () => KeyValueStorage.getItem(key) !== undefined;

/** What outlives the sign-out: enough to know a name again, too little to tell a phone number from hundreds of others. */
const traceOf = (name: string) => [...name].reduce((trace, sign) => (trace * 31 + sign.charCodeAt(0)) % 16_777_213, 7);

const readTraces = jsonLike([0]);
const storedTraces = () => readTraces(KeyValueStorage.getItem(key)) ?? [];
