/*
 * Mounts a form in a stack that is itself a screen of an outer stack, so that leaving the form,
 * the inner stack's only screen, means leaving the outer Feature route. The tests start on the
 * form with Home beneath it, mark it as edited by a press and then try one way back. They read the
 * outcome from the text on screen and from the container that openForm stores.
 */
import { useConfirmLeave } from '@pelloq/creditscore/assess/useConfirmLeave';
import { createStackNavigator } from '@pelloq/navigation';
import { setNavigationContainer } from '@pelloq/navigation/container';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { Text } from '@pelloq/ui-kit/text';
import { NavigationContainer, type NavigationContainerRef, useNavigation } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { DeviceEventEmitter } from 'react-native';

const Outer = createStackNavigator();
const Inner = createStackNavigator();

function Form() {
  const [isEdited, setIsEdited] = useState(false);
  const { goBack } = useNavigation();
  useConfirmLeave(isEdited);
  return (
    <>
      <Text onPress={() => setIsEdited(true)}>填写</Text>
      <Text onPress={goBack}>提交</Text>
    </>
  );
}

const Feature = () => (
  <Inner.Navigator>
    <Inner.Screen name="Form" component={Form} />
  </Inner.Navigator>
);

let container: NavigationContainerRef<ReactNavigation.RootParamList> | null;

function openForm() {
  render(
    <OverlayHost>
      <NavigationContainer
        ref={mounted => {
          container = mounted;
          return setNavigationContainer(mounted);
        }}
        initialState={{ routes: [{ name: 'Home' }, { name: 'Feature' }] }}
      >
        <Outer.Navigator>
          <Outer.Screen name="Home">{() => <Text>首页</Text>}</Outer.Screen>
          <Outer.Screen name="Feature" component={Feature} options={{ headerShown: false }} />
        </Outer.Navigator>
      </NavigationContainer>
    </OverlayHost>,
  );
}

/** Simulates a swipe back on iOS, which removes the screen natively unless the app has blocked that before. */
function swipeBack() {
  // Index 1 is the outer Feature route, because openForm starts with Home at index 0. Form has
  // nothing below it in its own stack, so a swipe would take away Feature as a whole.
  const route = container?.getRootState()?.routes[1];
  const [blocked] = screen.UNSAFE_root.findAll(
    ({ props }) => props.screenId === route?.key && props.preventNativeDismiss === true,
  );
  // Without a blocking screen this call is skipped and the route state stays as it was. That is
  // why the form is still there to press after a swipe that returned 'left'.
  act(() => blocked?.props.onNativeDismissCancelled({ nativeEvent: { dismissCount: 1 } }));
  return blocked ? 'held' : 'left';
}

test('asks for confirmation when a swipe back would discard changes, even if it leaves the whole feature', () => {
  openForm();
  expect(swipeBack()).toBe('left');
  fireEvent.press(screen.getByText('填写'));
  expect(swipeBack()).toBe('held');
  screen.getByText(/正在编辑/);
  fireEvent.press(screen.getByText('取消'));
  expect(container?.getCurrentRoute()?.name).toBe('Form');

  swipeBack();
  fireEvent.press(screen.getByText('确定'));
  expect(container?.getCurrentRoute()?.name).toBe('Home');
});

test.each([
  ['back key', () => DeviceEventEmitter.emit('hardwareBackPress')],
  ["header's arrow", () => fireEvent.press(screen.getAllByLabelText('返回')[1])],
])('the %s also asks for confirmation', (_, stepBack) => {
  openForm();
  fireEvent.press(screen.getByText('填写'));
  act(stepBack);
  // The form sits in two nested navigators, yet one step back must bring up one dialog, not one
  // for each level.
  expect(screen.getAllByText(/正在编辑/)).toHaveLength(1);
  fireEvent.press(screen.getByText('确定'));
  expect(container?.getCurrentRoute()?.name).toBe('Home');
});

test('leaves a submitted form without confirmation', () => {
  openForm();
  fireEvent.press(screen.getByText('填写'));
  // The form is still marked as edited here, so it is the form's own goBack that passes without a
  // dialog.
  fireEvent.press(screen.getByText('提交'));
  expect(container?.getCurrentRoute()?.name).toBe('Home');
});

test('goes back only by a swipe from the edge, because pictures and web pages have their own swipes', () => {
  openForm();
  const reach = screen.UNSAFE_root.findAll(({ type, props }) => typeof type === 'string' && props.screenId).map(
    ({ props }) => props.fullScreenSwipeEnabled,
  );
  // One value each for the native screens of Home, Feature and Form; the props are strings, not
  // booleans.
  expect(reach).toEqual(['false', 'false', 'false']);
});
