import type { AuthenticationScreenParams, AuthResult } from './routes';

type Navigation = { navigate: (screen: 'AuthenticationScreen', params: AuthenticationScreenParams) => void };

/**
 * Opens the real-name verification above the caller's screen. The caller closes it by navigating back to itself once
 * the promise has settled, which never rejects.
 */
export const startAuth = (navigation: Navigation) => start(navigation, { authType: 'realName', useCaptcha: true });

/** The same, for the verification that comes before an electronic signature. */
export const startWill = (navigation: Navigation) => start(navigation, { authType: 'will' });

function start(navigation: Navigation, params: AuthenticationScreenParams) {
  return new Promise<AuthResult>(resolve => {
    navigation.navigate('AuthenticationScreen', {
      ...params,
      skipSuccess: true,
      authCallback: (authType, authMethod, success, data) =>
        resolve({ cancel: false, authType, authMethod, success, data }),
      cancelCallback: () => resolve({ cancel: true }),
    });
  });
}
