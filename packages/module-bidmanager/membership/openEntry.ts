import { getNavigationContainer } from '@pelloq/navigation/container';
import { CommonActions } from '@react-navigation/native';

/** Opens a screen of a package that only the sibling app has; in any other nothing happens. */
export function openPartnerScreen(miniApp: string, screen: string, params: object) {
  const container = getNavigationContainer();
  if (container?.getRootState()?.routeNames.includes(miniApp)) {
    container.dispatch(CommonActions.navigate(miniApp, { screen, params }));
  }
}

/** An entry whose address the remote configuration lacks does nothing. */
export function openWebPage(url: unknown, title?: string) {
  if (typeof url === 'string' && url) {
    getNavigationContainer()?.dispatch(CommonActions.navigate('WebViewScreen', { url, title }));
  }
}
