import { Palette } from '@pelloq/ui-kit/palette';
import { markTapAsAccidental } from '@pelloq/ui-kit/presses';
import type { NavigationState, ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack';
import { type ComponentProps, type ReactElement, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { HEADER_HEIGHT, headerStyle } from './header';
import { limitActionToOwnScreen } from './limitActionToOwnScreen';
import { SlidingScreens } from './SlidingScreens';
import { screenLayout } from './screenLayout';

export type AppScreenProps<Routes extends ParamListBase, Name extends keyof Routes> = NativeStackScreenProps<
  Routes,
  Name
>;

type StackOptions = {
  /** Called after each forward navigation: push, replace or navigate. */
  onForward?: () => void;
  screenOptions?: NativeStackNavigationOptions;
};

type NavigatorProps<Routes> = {
  initialRouteName?: keyof Routes & string;
  screenOptions?: NativeStackNavigationOptions;
  children: ReactNode;
};

export type AppStack = ReturnType<typeof createStackNavigator>;

/**
 * Creates the stack navigator that the app and its feature packages use. It differs from React Navigation's own in two
 * ways: `navigate` returns to a screen that is already open, and `goBack` only closes the screen that called it.
 */
export function createStackNavigator<Routes extends ParamListBase>({ onForward, screenOptions }: StackOptions = {}) {
  const Stack = createNativeStackNavigator<Routes>();

  const router: ComponentProps<typeof Stack.Navigator>['UNSTABLE_router'] = original => ({
    getStateForAction(state, action, options) {
      const step = limitActionToOwnScreen(state, action);
      if (step.state) return step.state;
      const wanted =
        action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : step.action;
      const next = original.getStateForAction(state, wanted as typeof action, options);
      if (next && (next.index ?? 0) >= state.index) onForward?.();
      return next;
    },
  });

  const defaults: NativeStackNavigationOptions = {
    ...headerStyle,
    // On iOS 26 the back swipe would work anywhere on the screen and disturb picture swiping or handwritten signatures.
    fullScreenGestureEnabled: false,
    ...screenOptions,
  };

  function Navigator({ screenOptions: own, ...props }: NavigatorProps<Routes>) {
    const top = useContext(SafeAreaInsetsContext)?.top ?? 0;
    const all = {
      ...props,
      UNSTABLE_router: router,
      screenOptions: { ...defaults, headerStyle: [defaults.headerStyle, { height: HEADER_HEIGHT + top }], ...own },
      screenLayout: belowHeader,
      layout: sliding,
    };
    return <Stack.Navigator {...(all as ComponentProps<typeof Stack.Navigator>)} />;
  }

  return { Navigator, Screen: Stack.Screen };
}

type ScreenLayout = { route: { key: string }; options: NativeStackNavigationOptions; children: ReactElement };

/** Adds a line below the header. The header's built-in line would be a shadow on Android. */
const belowHeader = ({ route, options, children }: ScreenLayout) => (
  <View
    id={route.key}
    onStartShouldSetResponder={markTapAsAccidental}
    style={[styles.screen, options.headerShown !== false && styles.line]}
  >
    {screenLayout({ options, children })}
  </View>
);

const sliding = ({ state, children }: { state: NavigationState; children: ReactElement }) => (
  <SlidingScreens screens={state.routes.map(({ key }) => key)}>{children}</SlidingScreens>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Palette.Ribs.Divider },
});
