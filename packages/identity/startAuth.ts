import { CommonActions, type NavigationProp, type ParamListBase, StackActions } from '@react-navigation/native';
import type { AuthenticationScreenParams, AuthResult } from './routes';

type Navigation = Pick<NavigationProp<ParamListBase>, 'dispatch' | 'getState'>;
type AuthCallback = NonNullable<AuthenticationScreenParams['authCallback']>;

/**
 * Opens the real-name verification on top of the caller's screen. The promise never rejects. When it resolves, all
 * screens of the verification are closed, while other screens that the user has opened meanwhile stay open.
 */
export const startAuth = (navigation: Navigation) => start(navigation, { authType: 'realName', useCaptcha: true });

/** Opens the verification that is required before an electronic signature. Otherwise works like `startAuth`. */
export const startWill = (navigation: Navigation) => start(navigation, { authType: 'will' });

function start(navigation: Navigation, params: AuthenticationScreenParams) {
  return new Promise<AuthResult>(resolve => {
    let hasEnded = false;
    let hasSucceeded = false;

    function end(result: AuthResult) {
      if (hasEnded) return;
      hasEnded = true;
      navigation.dispatch(state => {
        // Closes all screens of this verification. They share the same callback, because each screen passes it on to
        // the next one.
        const routes = state.routes.filter(route => getParams(route).authCallback !== authCallback);
        return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
      });
      resolve(result);
    }

    const authCallback: AuthCallback = (authType, authMethod, success, data) => {
      // The result screen can report a success twice: when the user leaves it, and one second after displaying the
      // success. The second report is ignored.
      if (hasSucceeded) return;
      hasSucceeded = true;
      // Has no effect if the user has already cancelled the verification.
      end({ cancel: false, authType, authMethod, success, data });
      if (authType !== 'realName') return;
      // If another real-name verification is open, completes it as well, because the user's identity is already proven.
      const other = navigation
        .getState()
        .routes.map(getParams)
        .find(open => open.authType === authType && open.authCallback);
      other?.authCallback?.(authType, authMethod, success, data);
    };

    const cancelCallback = () => end({ cancel: true });
    const screenParams = { ...params, skipSuccess: true, authCallback, cancelCallback };
    navigation.dispatch(StackActions.push('AuthenticationScreen', screenParams));
  });
}

const getParams = ({ params }: { params?: object }): Partial<AuthenticationScreenParams> => params ?? {};
