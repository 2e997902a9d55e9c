import { EmptyBorderButton, EmptyView } from '@pelloq/ui-kit/empty';
import type { ComponentType } from 'react';

type Screen = {
  navigation: { canGoBack: () => boolean; goBack: () => void };
  route: { params?: object };
};

/** Shows an error with a back button when a link opens the screen without its required parameters. */
export function withRequiredParams(component: unknown, names: readonly PropertyKey[]) {
  const Component = component as ComponentType<Screen>;

  return function NeededParams(screen: Screen) {
    const params: Record<PropertyKey, unknown> = { ...screen.route.params };
    if (names.every(name => (params[name] ?? '') !== '')) return <Component {...screen} />;
    return (
      <EmptyView
        status="error"
        title="链接中的信息不完整，无法打开该页面"
        button={
          screen.navigation.canGoBack() && <EmptyBorderButton description="返回" onPress={screen.navigation.goBack} />
        }
      />
    );
  };
}

/**
 * Returns a route's `getId` function, which identifies a screen by its required parameters. Navigating to another
 * record then opens a second screen instead of updating the open one.
 */
export const createRouteIdGetter = (names: readonly PropertyKey[]) => (route: { params?: object }) => {
  const params: Record<PropertyKey, unknown> = { ...route.params };
  return names.map(name => (typeof params[name] === 'object' ? JSON.stringify(params[name]) : params[name])).join();
};
