import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { withNeeded } from './needed-params';
import { type AppScreenProps, type AppStack, createAppStack } from './stack';

export type RouteTable<Routes extends ParamListBase> = {
  [Name in keyof Routes]: {
    component: ComponentType<AppScreenProps<Routes, Name>>;
    options: NativeStackNavigationOptions;
    /** Parameters without which there is nothing to show. */
    needs?: (keyof NonNullable<Routes[Name]>)[];
  };
};

/** `_ludmerStack`: the stack of a host that shows a package's screens within its own. */
export type FeatureRootProps = { route: { params?: { _ludmerStack?: unknown } } };

/** The stack that a feature package shows its screens in. It starts at the first one, unless another is asked for. */
export function createFeatureStack<Routes extends ParamListBase>(
  routers: RouteTable<Routes>,
  screenOptions?: NativeStackNavigationOptions,
) {
  const OwnStack = createAppStack({ screenOptions });
  const screens = Object.entries(routers).map(([name, { component, needs, options }]) => ({
    name,
    component: (needs ? withNeeded(component, needs) : component) as () => null,
    options,
  }));

  const generateRouter = (Stack: AppStack = OwnStack) =>
    // A command can name a screen without the parameters that it expects.
    screens.map(screen => <Stack.Screen key={screen.name} initialParams={{}} {...screen} />);

  function FeatureStack({ route }: FeatureRootProps) {
    const Stack = (route.params?._ludmerStack as AppStack | undefined) ?? OwnStack;
    return <Stack.Navigator>{generateRouter(Stack)}</Stack.Navigator>;
  }

  return { FeatureStack, generateRouter };
}
