import { CommonActions, type NavigationProp, type ParamListBase, StackActions } from '@react-navigation/native';
import type { AuthenticationScreenParams, AuthResult } from './routes';

type Navigation = Pick<NavigationProp<ParamListBase>, 'dispatch' | 'getState'>;
type AuthCallback = NonNullable<AuthenticationScreenParams['authCallback']>;

/**
 * Opens the real-name verification above the caller's screen. Once the promise has settled, which never rejects, the
 * screens of the verification are closed, and no others that the user has opened meanwhile.
 */
export const startAuth = (navigation: Navigation) => start(navigation, { authType: 'realName', useCaptcha: true });

/** The same, for the verification that comes before an electronic signature. */
export const startWill = (navigation: Navigation) => start(navigation, { authType: 'will' });

function start(navigation: Navigation, params: AuthenticationScreenParams) {
  return new Promise<AuthResult>(resolve => {
    let hasEnded = false;
    let hasSucceeded = false;

    function end(result: AuthResult) {
      if (hasEnded) return;
      hasEnded = true;
      navigation.dispatch(state => {
        // Each screen of a verification hands its callback on to the next.
        const routes = state.routes.filter(route => paramsOf(route).authCallback !== authCallback);
        return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
      });
      resolve(result);
    }

    const authCallback: AuthCallback = (authType, authMethod, success, data) => {
      // A success is reported when the user leaves it, and once more after a second.
      if (hasSucceeded) return;
      hasSucceeded = true;
      // It may come when the user has given up waiting.
      end({ cancel: false, authType, authMethod, success, data });
      if (authType !== 'realName') return;
      // Who somebody is needs no second proof: what was opened beside this one has ended too.
      const other = navigation
        .getState()
        .routes.map(paramsOf)
        .find(open => open.authType === authType && open.authCallback);
      other?.authCallback?.(authType, authMethod, success, data);
    };

    const cancelCallback = () => end({ cancel: true });
    const all = { ...params, skipSuccess: true, authCallback, cancelCallback };
    navigation.dispatch(StackActions.push('AuthenticationScreen', all));
  });
}

const paramsOf = ({ params }: { params?: object }): Partial<AuthenticationScreenParams> => params ?? {};
