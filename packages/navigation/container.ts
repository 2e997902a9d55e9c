import { type OpenScreens, setOpenScreensGetter } from '@pelloq/ui-kit/overlay-host';
import type { NavigationContainerRef, NavigationState, PartialState, Route } from '@react-navigation/native';

type Container = NavigationContainerRef<ReactNavigation.RootParamList>;

let container: Container | null = null;

/**
 * Pass this as the `ref` of the navigation container. Android may mount the app's next instance before it unmounts the
 * last one, so the cleanup only clears its own container.
 */
export function setNavigationContainer(mounted: Container | null) {
  container = mounted;
  const stopWatching = mounted?.addListener('state', () =>
    setOpenScreensGetter(() => openScreens(mounted.getRootState())),
  );
  return () => {
    stopWatching?.();
    if (container === mounted) container = null;
  };
}

function openScreens(state?: NavigationState | PartialState<NavigationState>): OpenScreens {
  const routes = state?.routes ?? [];
  const inner = routes.map(route => openScreens(route.state));
  const index = state?.index ?? routes.length - 1;
  const keyOf = ({ key = '' }: { key?: string }) => key;
  return {
    front: routes.length > 0 ? [keyOf(routes[index]), ...inner[index].front] : [],
    all: [...routes.map(keyOf), ...inner.flatMap(({ all }) => all)],
  };
}

/** Returns the root navigation container, for code outside of screens. Null until the root stack has mounted. */
export const getNavigationContainer = () => container;

/** Returns a function that checks whether the user is still on the same screen, for responses that arrive late. */
export function createSameScreenCheck() {
  const current = (): Route<string> | undefined => container?.getCurrentRoute();
  const initialKey = current()?.key;
  return () => current()?.key === initialKey;
}

/** Calls the listener whenever the navigation state changes. Returns the unsubscribe function. */
export const subscribeToNavigation = (listener: () => void) => container?.addListener('state', listener) ?? (() => {});
