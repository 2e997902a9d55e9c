import { type NavigationCommand, parse, useCmdNavigation } from '@pelloq/business/command';
import { readToken } from '@pelloq/http/session';
import { getNavigationContainer } from '@pelloq/navigation/container';
import { CommonActions } from '@react-navigation/native';
import { isLoginOpen } from './logout';

type Pages = { loginPageName?: string; homePageName?: string };

/** Screen to open after the login, with its parameters as JSON. */
export type LoginTarget = { nextPage: string; nextPageParams?: string };

/**
 * Runs navigation commands from push notifications and links. If the user isn't signed in, opens the login screen
 * first.
 */
export function useAppCmdNavigation({ loginPageName = 'LoginScreen', homePageName = 'MainScreen' }: Pages = {}) {
  const commands = useCmdNavigation(getNavigationContainer);

  async function cmdNavigation(command?: NavigationCommand | null) {
    // While the login screen is open, the command has to wait, because the login replaces all open screens at its end.
    if (readToken() && !isLoginOpen()) return commands.cmdNavigation(command);

    const onLoginSuccess = async (): Promise<LoginTarget> => ({
      nextPage: command?.data?.name || homePageName,
      nextPageParams: JSON.stringify(command?.data?.params),
    });
    getNavigationContainer()?.dispatch(CommonActions.navigate(loginPageName, { onLoginSuccess }));
  }

  return { cmdNavigation, cmdParseNavigation: (text?: string | null) => cmdNavigation(parse(text)) };
}
