import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { idByNeeded, withNeeded } from './neededParams';
import { type AppScreenProps, type AppStack, createAppStack } from './stack';

export type RouteTable<Routes extends ParamListBase> = {
  [Name in keyof Routes]: {
    component: ComponentType<AppScreenProps<Routes, Name>>;
    options: NativeStackNavigationOptions;
    /** Parameters without which there is nothing to show. Others of them open another screen. */
    needs?: (keyof NonNullable<Routes[Name]>)[];
  };
};

type RouteEntry = { component: unknown; needs?: readonly PropertyKey[]; options: unknown };

/** The routes of a table as a stack takes them. A command can open each of them, and without its parameters. */
export const screensOf = (routes: Record<string, RouteEntry>) =>
  Object.entries(routes).map(([name, { component, needs, ...route }]) => ({
    ...(route as { options: NativeStackNavigationOptions }),
    name,
    component: (needs ? withNeeded(component, needs) : component) as () => null,
    getId: needs && idByNeeded(needs),
    initialParams: {},
  }));

/** `_ludmerStack`: the stack of a host that shows a package's screens within its own. */
export type FeatureRootProps = { route: { params?: { _ludmerStack?: unknown } } };

/** The stack that a feature package shows its screens in. It starts at the first one, unless another is asked for. */
export function createFeatureStack<Routes extends ParamListBase>(
  routers: RouteTable<Routes>,
  screenOptions?: NativeStackNavigationOptions,
) {
  const OwnStack = createAppStack({ screenOptions });
  const screens = screensOf(routers);
  const generateRouter = (Stack: AppStack = OwnStack) =>
    screens.map(screen => <Stack.Screen key={screen.name} {...screen} />);

  function FeatureStack({ route }: FeatureRootProps) {
    const Stack = (route.params?._ludmerStack as AppStack | undefined) ?? OwnStack;
    return <Stack.Navigator>{generateRouter(Stack)}</Stack.Navigator>;
  }

  return { FeatureStack, generateRouter };
}
