import { readToken } from '@pelloq/http/session';
import { generateAuthRouter } from '@pelloq/identity/routeTable';
import { Colors } from '@pelloq/look/colors';
import { createStackNavigator } from '@pelloq/navigation';
import { getNavigationContainer } from '@pelloq/navigation/container';
import { getScreenConfigs } from '@pelloq/navigation/feature-stack';
import { addBackHandler } from '@pelloq/platform/system';
import { DefaultTheme, NavigationContainer, type NavigationContainerRef, type Theme } from '@react-navigation/native';
import { type Ref, useEffect, useState } from 'react';
import type { RootRoutes } from '../routes';
import { createLegalPersonNoticeTrigger } from './legalPersonNotice';
import { GeneralAppRouters } from './routeTable';
import { usePrefetchScreens } from './usePrefetchScreens';

type RootStackNavigatorProps = { ref: Ref<NavigationContainerRef<RootRoutes>> };

const Stack = createStackNavigator({ onForward: createLegalPersonNoticeTrigger() });
const screens = getScreenConfigs(GeneralAppRouters);

/**
 * Theme of the navigation container. Its background shows while a screen's code is loading, and behind screens without
 * a background colour.
 */
const theme: Theme = {
  ...DefaultTheme,
  colors: {
    ...DefaultTheme.colors,
    primary: Colors.PrimaryColor,
    background: Colors.PrimaryBgColor,
    card: Colors.White,
    text: Colors.PrimaryFontColor,
    border: Colors.DivideBorderColor,
  },
};

const ignore = () => {};

/** Handles the simulated back key in browsers. On phones, React Navigation handles the back key itself. */
function useBackKey() {
  useEffect(
    () =>
      addBackHandler(() => {
        const container = getNavigationContainer();
        if (!container?.canGoBack()) return false;
        container.goBack();
        return true;
      }),
    [],
  );
}

export function RootStackNavigator({ ref }: RootStackNavigatorProps) {
  useBackKey();
  usePrefetchScreens();
  // Reads the token only once. When it changes later, the code for login and sign-out switches the screens.
  const [firstScreen] = useState<keyof RootRoutes>(() => (readToken() ? 'MainScreen' : 'LoginScreen'));

  return (
    <NavigationContainer
      ref={ref}
      theme={theme}
      documentTitle={{ enabled: false }}
      navigationInChildEnabled
      onUnhandledAction={ignore}
    >
      <Stack.Navigator initialRouteName={firstScreen}>
        {screens.map(screen => (
          <Stack.Screen key={screen.name} {...screen} />
        ))}
        {generateAuthRouter(Stack)}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
