import type { CommandData, NavigationCommand } from '@pelloq/application';
import { openURL } from '@pelloq/platform/links';
import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { parse } from './commandUrl';
import type { MiniProgram } from './miniProgram';
import { toWebAddress } from './webAddress';

/** What a command needs of a screen's navigation or of the root container. */
export type CommandNavigation = {
  dispatch: (action: NavigationAction) => void;
  getRootState?: () => { routes: readonly unknown[] } | undefined;
};

type NavigationSource = CommandNavigation | null | undefined;

export type CmdNavigationOptions = {
  /** Screens inside feature packages, each with the root route of its package. */
  screenMiniApp?: Record<string, string>;
  openEmbeddedMiniProgram?: (program: MiniProgram) => Promise<void>;
};

type ScreenArgs = { name: string; params?: object; screenMiniApp?: Record<string, string> };

/** Runs navigation commands. A container that mounts later is handed in as a function. */
export function useCmdNavigation(
  ownNavigation: NavigationSource | (() => NavigationSource),
  { screenMiniApp, openEmbeddedMiniProgram }: CmdNavigationOptions = {},
) {
  const cmdNavigation = async (command?: NavigationCommand | null, givenNavigation?: NavigationSource) => {
    if (!command) return;
    const { action, data } = command;
    const open = (name: string, params?: object) => {
      const navigation = givenNavigation ?? (typeof ownNavigation === 'function' ? ownNavigation() : ownNavigation);
      // In the place of the only open screen, a new one would have no way back.
      const isOnlyOne = navigation?.getRootState?.()?.routes.length === 1;
      const type = data.type === 'replace' && isOnlyOne ? 'push' : data.type;
      navigation?.dispatch(openAction(type, compatScreenArgs({ name, params, screenMiniApp })));
    };

    if (action === 'NATIVE_NAVIGATION') {
      if (data.name) open(data.name, data.params);
    } else if (action === 'OPEN_URL') {
      const url = toWebAddress(data.url);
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

/** A screen inside a feature package is reached through the root route of that package. */
export function compatScreenArgs({ name, params, screenMiniApp }: ScreenArgs): { name: string; params?: object } {
  const root = screenMiniApp?.[name];
  return root ? { name: root, params: { screen: name, params } } : { name, params };
}

function openAction(type: CommandData['type'], { name, params }: { name: string; params?: object }) {
  if (type === 'replace') return StackActions.replace(name, params);
  if (type === 'push') return StackActions.push(name, params);
  return CommonActions.navigate(name, params);
}
