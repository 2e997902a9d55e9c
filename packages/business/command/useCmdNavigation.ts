import type { NavigationCommand, NavigationCommandData } from '@pelloq/application';
import { openURL } from '@pelloq/platform/links';
import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { parse } from './commandUrl';
import type { MiniProgram } from './miniProgram';
import { toValidWebUrl } from './toValidWebUrl';

/** Navigation methods that commands use. A screen's `navigation` and the root container both have them. */
export type CommandNavigation = {
  dispatch: (action: NavigationAction) => void;
  getRootState?: () => { routes: readonly unknown[] } | undefined;
};

type NavigationSource = CommandNavigation | null | undefined;

export type CmdNavigationOptions = {
  /** Maps each screen inside a feature package to the root route of that package. */
  screenMiniApp?: Record<string, string>;
  openEmbeddedMiniProgram?: (program: MiniProgram) => Promise<void>;
};

type ScreenArgs = { name: string; params?: object; screenMiniApp?: Record<string, string> };

/** Returns functions that run navigation commands. Pass a function if the navigation container mounts later. */
export function useCmdNavigation(
  defaultNavigation: NavigationSource | (() => NavigationSource),
  { screenMiniApp, openEmbeddedMiniProgram }: CmdNavigationOptions = {},
) {
  const cmdNavigation = async (command?: NavigationCommand | null, navigationOverride?: NavigationSource) => {
    if (!command) return;
    const { action, data } = command;
    const open = (name: string, params?: object) => {
      const navigation =
        navigationOverride ?? (typeof defaultNavigation === 'function' ? defaultNavigation() : defaultNavigation);
      // Opens the new screen above the only open one instead of replacing it, so that the user can go back.
      const isOnlyScreen = navigation?.getRootState?.()?.routes.length === 1;
      const type = data.type === 'replace' && isOnlyScreen ? 'push' : data.type;
      navigation?.dispatch(openAction(type, compatScreenArgs({ name, params, screenMiniApp })));
    };

    if (action === 'NATIVE_NAVIGATION') {
      if (data.name) open(data.name, data.params);
    } else if (action === 'OPEN_URL') {
      const url = toValidWebUrl(data.url);
      if (!url) throw new Error('URL无效');
      if (data.mode === 'browser') await openURL(url);
      else open('WebViewScreen', { url, title: data.title });
    } else if (action === 'OPEN_MINAPP') {
      const { userName, miniProgramType, path, params } = data;
      await openEmbeddedMiniProgram?.({ userName, miniProgramType, path, params });
    }
  };

  return { cmdNavigation, cmdParseNavigation: (text?: string | null) => cmdNavigation(parse(text)) };
}

/** Converts the target screen to navigation arguments. Screens inside a feature package open through its root route. */
export function compatScreenArgs({ name, params, screenMiniApp }: ScreenArgs): { name: string; params?: object } {
  const root = screenMiniApp?.[name];
  return root ? { name: root, params: { screen: name, params } } : { name, params };
}

function openAction(type: NavigationCommandData['type'], { name, params }: { name: string; params?: object }) {
  if (type === 'replace') return StackActions.replace(name, params);
  if (type === 'push') return StackActions.push(name, params);
  return CommonActions.navigate(name, params);
}
