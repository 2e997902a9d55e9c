import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { type AppScreenProps, type AppStack, createAppStack } from './stack';

export type RouteTable<Routes extends ParamListBase> = {
  [Name in keyof Routes]: {
    component: ComponentType<AppScreenProps<Routes, Name>>;
    options: NativeStackNavigationOptions;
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

  const generateRouter = (Stack: AppStack = OwnStack) =>
    Object.entries(routers).map(([name, { component, options }]) => (
      <Stack.Screen
        key={name}
        name={name}
        component={component as () => null}
        // A command can name a screen without the parameters that it expects.
        initialParams={{}}
        options={options}
      />
    ));

  function FeatureStack({ route }: FeatureRootProps) {
    const Stack = (route.params?._ludmerStack as AppStack | undefined) ?? OwnStack;
    return <Stack.Navigator>{generateRouter(Stack)}</Stack.Navigator>;
  }

  return { FeatureStack, generateRouter };
}
