import { type OpenScreens, setOpenScreens } from '@pelloq/ui-kit/overlay-host';
import type { NavigationContainerRef, NavigationState, PartialState, Route } from '@react-navigation/native';

type Container = NavigationContainerRef<ReactNavigation.RootParamList>;

let container: Container | null = null;

/** For the container's `ref`. Android may open the app's next window before it ends the last one, which leaves late then. */
export function setNavigationContainer(mounted: Container | null) {
  container = mounted;
  const stopWatching = mounted?.addListener('state', () => setOpenScreens(() => openScreens(mounted.getRootState())));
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

/** The root stack's container, for code outside of its screens; nothing before the root stack has mounted. */
export const getNavigationContainer = () => container;

/** Tells later whether the user is still on the same screen: what comes late must not open over another one. */
export function watchScreen() {
  const current = (): Route<string> | undefined => container?.getCurrentRoute();
  const atFirst = current()?.key;
  return () => current()?.key === atFirst;
}

/** Calls whenever the user comes to another screen; gives what ends that. */
export const onNavigation = (listener: () => void) => container?.addListener('state', listener) ?? (() => {});
