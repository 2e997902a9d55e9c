import { EmptyBorderButton, EmptyView } from '@pelloq/ui-kit/empty';
import type { ComponentType } from 'react';

type Screen = {
  navigation: { canGoBack: () => boolean; goBack: () => void };
  route: { params?: object };
};

/**
 * A command can name a screen without what it needs to know: the user is told so, and led back. It can also name another
 * record while the screen is open, which then begins anew.
 */
export function withNeeded(component: unknown, names: readonly PropertyKey[]) {
  const Component = component as ComponentType<Screen>;

  return function NeededParams(screen: Screen) {
    const params: Record<PropertyKey, unknown> = { ...screen.route.params };
    const needed = names.map(name => params[name] ?? '');
    if (!needed.includes('')) return <Component key={JSON.stringify(needed)} {...screen} />;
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
