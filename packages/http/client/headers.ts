import { getDeviceId, getOS, getOsVersion, getWindowSize } from '@pelloq/platform/system';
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

/**
 * Provides `tokenHeaders`, which adds the user's tokens to the headers of requests that don't use the app's HTTP
 * clients, such as uploads.
 */
export function useTokenHeaders(apikey: string) {
  return { tokenHeaders: (given: Headers) => tokenHeaders(given, apikey) };
}

/**
 * Returns headers that describe the device. This is personal data, so send it only after the user has accepted the
 * privacy terms.
 */
export function getDeviceHeaders(): Headers {
  const { width, height } = getWindowSize();
  return {
    'x-device': [getOS(), getOsVersion(), width, height, PixelRatio.get()].join('/'),
    'x-device-id': getDeviceId(),
    app: 'rivovorovezidav',
    'source-domain': 'merridan_portal',
    // Prevents cached responses, because this value never matches an ETag.
    'If-None-Match': String(Date.now()),
  };
}
