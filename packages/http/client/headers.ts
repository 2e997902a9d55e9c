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

/** Provides the headers for requests that don't use a named client, such as uploads. */
export function useTokenHeaders(apikey: string) {
  return { tokenHeaders: (given: Headers) => tokenHeaders(given, apikey) };
}

/** Returns personal data. Send it only after the user has accepted the privacy terms. */
export function getDeviceHeaders(): Headers {
  const { width, height } = windowSize();
  return {
    'x-device': [getOS(), osVersion(), width, height, PixelRatio.get()].join('/'),
    'x-device-id': deviceId(),
    app: 'rivovorovezidav',
    'source-domain': 'merridan_portal',
    // Never matches an ETag, which prevents cached responses.
    'If-None-Match': String(Date.now()),
  };
}
