import { type NavigationCommand, parse, useCmdNavigation } from '@pelloq/business/command';
import { readToken } from '@pelloq/http/session';
import { getNavigationContainer } from '@pelloq/navigation/container';
import { CommonActions } from '@react-navigation/native';
import { isAtLogin } from './logout';

type Pages = { loginPageName?: string; homePageName?: string };

/** Where the login leads when a command asked for it. */
export type AfterLogin = { nextPage: string; nextPageParams?: string };

/** Runs navigation commands from outside the screens; a user who isn't signed in sees the login first. */
export function useAppCmdNavigation({ loginPageName = 'LoginScreen', homePageName = 'MainScreen' }: Pages = {}) {
  const commands = useCmdNavigation(getNavigationContainer);

  async function cmdNavigation(command?: NavigationCommand | null) {
    // Leaving the login puts other screens in the place of all that are open.
    if (readToken() && !isAtLogin()) return commands.cmdNavigation(command);

    const onLoginSuccess = async (): Promise<AfterLogin> => ({
      nextPage: command?.data?.name || homePageName,
      nextPageParams: JSON.stringify(command?.data?.params),
    });
    getNavigationContainer()?.dispatch(CommonActions.navigate(loginPageName, { onLoginSuccess }));
  }

  return { cmdNavigation, cmdParseNavigation: (text?: string | null) => cmdNavigation(parse(text)) };
}
