/*
 * Builds the bottom tab navigator and holds the reactions that must run while the tabs are
 * mounted. Unread counts arrive through `EMITTER_MESSAGE_COUNT`, go into state and from there to
 * the message tab's icon and spoken label. In the other direction, a press on that tab emits
 * `EMITTER_REFRESH_PAGE`, which makes the message screen reload its counts. Login events pass
 * through `useLoginEvent`, which leaves this screen for another one.
 */
import { Colors } from '@pelloq/look';
import { HEADER_HEIGHT, headerStyle, screenLayout } from '@pelloq/navigation';
import { Signalo } from '@pelloq/push';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { useAccidentalPressFilter } from '@pelloq/ui-kit/presses';
import {
  type BottomTabBarButtonProps,
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import type { NavigationState } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { type PressableProps, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MineScreen } from '../account/mine';
import { KEYS_NAVIGATION_LOGIN } from '../constants';
import { HomeScreen } from '../home';
import { Images } from '../images';
import { EMITTER_MESSAGE_COUNT, EMITTER_REFRESH_PAGE, MessageScreen } from '../messages';
import type { RootScreenProps } from '../routes';
import { WorkBenchScreen } from '../workbench';
import { inactiveTabContentStyle } from './inactiveTabContentStyle';
import { TabIcon } from './TabIcon';

/**
 * Created once, outside the component. A navigator created during rendering would be a new
 * component type each time, and React would remount all tabs and lose their state.
 */
const Tabs = createBottomTabNavigator();

export function MainScreen({ navigation }: RootScreenProps<'MainScreen'>) {
  const insets = useSafeAreaInsets();
  const refreshPage = useEmitter(EMITTER_REFRESH_PAGE);
  const [messageCount, setMessageCount] = useState(0);
  // The emitted sum goes straight into state. Until the first one arrives, the count of 0 keeps
  // the badge hidden.
  useEmitter(EMITTER_MESSAGE_COUNT, setMessageCount);
  useLoginEvent(navigation);

  useEffect(() => {
    Signalo.resetBadgeNum();
  }, []);

  // The bottom inset is added to both the height and the padding, so the room for icon and label
  // stays the same. With an inset of 34 the bar is 96 high, and 96 - 5 - 39 leaves 52, just as 62
  // - 5 - 5 does without an inset.
  const tabBarStyle = {
    height: 62 + insets.bottom,
    paddingTop: 5,
    paddingBottom: insets.bottom + 5,
    borderTopColor: Colors.DivideBorderColor,
    elevation: 0,
    shadowOpacity: 0,
  };

  return (
    <Tabs.Navigator
      backBehavior="none"
      screenLayout={screenLayout}
      screenOptions={({ navigation: tabs, route }) => ({
        ...tabOptions,
        tabBarStyle,
        headerStyle: { height: HEADER_HEIGHT + insets.top },
        sceneStyle: !isSelectedTab(tabs.getState(), route) && inactiveTabContentStyle,
      })}
    >
      <Tabs.Screen
        name="HomeScreen"
        component={HomeScreen}
        options={{
          title: '首页',
          headerShown: false,
          tabBarIcon: ({ focused }) => <TabIcon source={focused ? Images.ic_home_checked : Images.ic_home_unchecked} />,
        }}
      />
      <Tabs.Screen
        name="MessageScreen"
        component={MessageScreen}
        listeners={{ tabPress: () => refreshPage.emit() }}
        options={{
          title: '消息',
          headerShown: false,
          // The default label lacks the unread count on iOS and repeats it on other platforms.
          tabBarAccessibilityLabel: messageCount > 0 ? `消息 ${messageCount}` : '消息',
          tabBarIcon: ({ focused }) => (
            <TabIcon source={focused ? Images.ic_message_checked : Images.ic_message_unchecked} count={messageCount} />
          ),
        }}
      />
      <Tabs.Screen
        name="WorkBenchScreen"
        component={WorkBenchScreen}
        options={{
          title: '工作台',
          tabBarIcon: ({ focused }) => (
            <TabIcon source={focused ? Images.ic_workbench_checked : Images.ic_workbench_unchecked} />
          ),
        }}
      />
      <Tabs.Screen
        name="MineScreen"
        component={MineScreen}
        options={{
          title: '我的',
          // Replaces the title bar with a plain strip as high as the top inset, so the page starts
          // below the status bar.
          header: () => <View style={[styles.statusBar, { height: insets.top }]} />,
          tabBarIcon: ({ focused }) => <TabIcon source={focused ? Images.ic_mine_checked : Images.ic_mine_unchecked} />,
        }}
      />
    </Tabs.Navigator>
  );
}

/**
 * Opens the login screen when the session has expired, or the permission screen when a service denies access. Many
 * requests can fail at once, so only the last event within a second counts.
 */
function useLoginEvent(navigation: RootScreenProps<'MainScreen'>['navigation']) {
  // An effect event sees the latest `navigation` without being a dependency, so the listener below
  // needn't be added again after each render. `reset` empties the history, so the back button
  // can't return to the tabs from the login screen, while `replace` swaps just this screen.
  const leave = useEffectEvent((status: number) => {
    if (status === 401) navigation.reset({ index: 0, routes: [{ name: 'LoginScreen' }] });
    else navigation.replace('PermissionScreen');
  });
  const loginEvent = useEmitter(KEYS_NAVIGATION_LOGIN);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const subscription = loginEvent.addListener((status: number) => {
      clearTimeout(timer);
      // Each event restarts the wait. Events at 0, 300 and 600 ms cause one navigation at about
      // 1600 ms, with the status of the third.
      timer = setTimeout(() => leave(status), 1000);
    });
    // Without clearing the timer, a pending event could still navigate after this screen is gone.
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, [loginEvent]);
}

/** Whether a tab is the selected one, even while another screen covers the tabs. */
const isSelectedTab = ({ routes, index }: NavigationState, { key }: { key: string }) => routes[index].key === key;

/** Ignores the second tap of a double tap, if the first one has closed the screen that covered the tab bar. */
function TabButton({ onPress, ...props }: BottomTabBarButtonProps) {
  const press = useAccidentalPressFilter(onPress as PressableProps['onPress']);
  return <PlatformPressable {...props} onPress={press as typeof onPress} />;
}

const tabOptions: BottomTabNavigationOptions = {
  // The navigator calls this as a plain function. Returning an element gives `TabButton` a
  // component of its own, in which its hook may run.
  tabBarButton: props => <TabButton {...props} />,
  headerTitleAlign: 'center',
  headerTitleAllowFontScaling: false,
  headerTitleStyle: headerStyle.headerTitleStyle,
  headerShadowVisible: false,
  tabBarAllowFontScaling: false,
  tabBarActiveTintColor: Colors.PrimaryColor,
  tabBarInactiveTintColor: Colors.PlaceholderTextColor,
  tabBarLabelStyle: { fontSize: 11, lineHeight: 16 },
};

const styles = StyleSheet.create({
  statusBar: { backgroundColor: Colors.White },
});
