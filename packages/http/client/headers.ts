import { deviceId, getOS, osVersion, windowSize } from '@pelloq/platform/system';
import { PixelRatio } from 'react-native';
import { readToken } from '../session';

type Headers = Record<string, string>;

export function tokenHeaders(given: Headers, apikey: string): Headers {
  const token = readToken();
  if (!token) return { ...given, apikey };
  return {
    ...given,
    apikey,
    token: token.accToken,
    'x-pelloq-auth-ostrel-token': token.accToken,
    'x-pelloq-auth-token': token.accToken,
    'x-pelloq-auth-palvex-token': token.palvexToken,
    'user-scope-type': '2',
  };
}

/** For requests that go past the named clients, such as uploads. */
export function useTokenHeaders(apikey: string) {
  return { tokenHeaders: (given: Headers) => tokenHeaders(given, apikey) };
}

/** Personal data: only for a user who has accepted the privacy terms. */
export function deviceHeaders(): Headers {
  const { width, height } = windowSize();
  return {
    'x-device': [getOS(), osVersion(), width, height, PixelRatio.get()].join('/'),
    'x-device-id': deviceId(),
    app: 'rivovorovezidav',
    'source-domain': 'merridan_portal',
    // No answer is marked like this, so that none is taken from a cache.
    'If-None-Match': String(Date.now()),
  };
}
