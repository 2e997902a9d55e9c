import type { NavigationContainerRef, Route } from '@react-navigation/native';

type Container = NavigationContainerRef<ReactNavigation.RootParamList>;

let container: Container | null = null;

export function setNavigationContainer(mounted: Container | null) {
  container = mounted;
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
