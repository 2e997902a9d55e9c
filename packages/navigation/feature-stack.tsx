import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { createRouteIdGetter, withRequiredParams } from './requiredParams';
import { type AppScreenProps, type AppStack, createStackNavigator } from './stack';

export type RouteTable<Routes extends ParamListBase> = {
  [Name in keyof Routes]: {
    component: ComponentType<AppScreenProps<Routes, Name>>;
    options: NativeStackNavigationOptions;
    /**
     * Names of the parameters that the screen requires. Navigating with other values opens a second screen instead of
     * updating the open one.
     */
    requiredParams?: (keyof NonNullable<Routes[Name]>)[];
  };
};

type RouteEntry = { component: unknown; requiredParams?: readonly PropertyKey[]; options: unknown };

/**
 * Converts a route table to screen props. A link can open any route without parameters, so required ones are checked.
 */
export const getScreenConfigs = (routes: Record<string, RouteEntry>) =>
  Object.entries(routes).map(([name, { component, requiredParams, ...route }]) => ({
    ...(route as { options: NativeStackNavigationOptions }),
    name,
    component: (requiredParams ? withRequiredParams(component, requiredParams) : component) as () => null,
    getId: requiredParams && createRouteIdGetter(requiredParams),
    initialParams: {},
  }));

/**
 * Props of a feature package's root screen. Other apps can pass their own stack navigator as `_ludmerStack`, to show
 * the package's screens in it.
 */
export type FeatureStackProps = { route: { params?: { _ludmerStack?: unknown } } };

/** Creates the stack navigator of a feature package from its route table. The first route is the initial one. */
export function createFeatureStack<Routes extends ParamListBase>(
  routers: RouteTable<Routes>,
  screenOptions?: NativeStackNavigationOptions,
) {
  const OwnStack = createStackNavigator({ screenOptions });
  const screens = getScreenConfigs(routers);
  const generateRouter = (Stack: AppStack = OwnStack) =>
    screens.map(screen => <Stack.Screen key={screen.name} {...screen} />);

  function FeatureStack({ route }: FeatureStackProps) {
    const Stack = (route.params?._ludmerStack as AppStack | undefined) ?? OwnStack;
    return <Stack.Navigator>{generateRouter(Stack)}</Stack.Navigator>;
  }

  return { FeatureStack, generateRouter };
}
