/*
 * Checks the stack navigator and the container registry against real navigation containers. Before
 * each test a `List` and `Detail` stack is rendered; tests then act from outside through
 * `container` or from inside a screen through `detail`, and compare the routes that remain. Tests
 * that need another tree unmount this one first.
 */
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { act, cleanup, render } from '@testing-library/react';
import { useEffect } from 'react';
import { getNavigationContainer, setNavigationContainer } from './container';
import { type AppScreenProps, createStackNavigator } from './stack';

type Routes = { List: undefined; Detail: { id: number; onDone?: () => void } };

const Stack = createStackNavigator<Routes>();
const List = () => null;
/**
 * Navigation object of the `Detail` screen whose effect ran last. Opening another one overwrites
 * it, but an object saved earlier still acts for its own screen, even once that is closed.
 */
let detail: AppScreenProps<Routes, 'Detail'>['navigation'];
const Detail = ({ navigation }: AppScreenProps<Routes, 'Detail'>) => {
  useEffect(() => {
    detail = navigation;
  }, [navigation]);
  return null;
};
const container = createNavigationContainerRef<Routes>();

/**
 * Feeds both the ref that the tests dispatch through and the app's own registry. The result is
 * passed on because React treats a function returned by a ref callback as its cleanup.
 */
const setContainer = (mounted: typeof container.current) => {
  container.current = mounted;
  return setNavigationContainer(mounted as Parameters<typeof setNavigationContainer>[0]);
};

const open = (id: number) =>
  act(() => container.dispatch(StackActions.push('Detail', { id, onDone: () => undefined })));
/**
 * Lists the routes from bottom to top. `List` has no parameters and shows up as `undefined`, so
 * `[undefined, 7]` is `Detail` 7 above `List`.
 */
const ids = () => container.getRootState()?.routes.map(({ params }) => (params as { id: number } | undefined)?.id);

beforeEach(() => {
  // Silences React Navigation's warning about functions in route parameters. They would be lost in a saved navigation
  // state, but this app saves none.
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  render(
    <NavigationContainer ref={setContainer}>
      <Stack.Navigator>
        <Stack.Screen name="List" component={List} />
        <Stack.Screen name="Detail" component={Detail} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});
afterEach(() => {
  jest.restoreAllMocks();
});

test('returns to an open screen and updates its parameters', () => {
  open(7);
  act(() => container.navigate('List'));
  expect(ids()).toEqual([undefined]);
  open(7);
  // `Detail` is already on top, so 9 replaces the 7 in its parameters and no third route appears.
  act(() => container.navigate('Detail', { id: 9 }));
  expect(ids()).toEqual([undefined, 9]);
});

test('ignores goBack and replace from a closed screen', () => {
  open(7);
  open(8);
  // This is screen 8. The first `goBack` closes it; the second one and `replace` then come from a
  // closed screen and must leave 7 alone.
  const left = detail;
  act(() => left.goBack());
  act(() => left.goBack());
  act(() => left.replace('Detail', { id: 9 }));
  expect(ids()).toEqual([undefined, 7]);
});

test('removes only the screen that goes back, even below another one', () => {
  open(7);
  // Must be saved before 8 opens, since that overwrites `detail`.
  const left = detail;
  open(8);
  act(() => left.goBack());
  expect(ids()).toEqual([undefined, 8]);
  act(() => left.goBack());
  expect(ids()).toEqual([undefined, 8]);
});

test('closes a nested stack when its first screen goes back', () => {
  // Unmounts the tree from `beforeEach`, which uses the same `setContainer`.
  cleanup();
  const Inner = createStackNavigator<Routes>();
  const Feature = () => (
    <Inner.Navigator initialRouteName="Detail">
      <Inner.Screen name="Detail" component={Detail} />
      <Inner.Screen name="List" component={List} />
    </Inner.Navigator>
  );
  const Root = createStackNavigator<{ Main: undefined; Feature: undefined; Other: undefined }>();
  render(
    <NavigationContainer ref={setContainer}>
      <Root.Navigator>
        <Root.Screen name="Main" component={List} />
        <Root.Screen name="Feature" component={Feature} />
        <Root.Screen name="Other" component={List} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  const names = () => container.getRootState()?.routes.map(({ name }) => name);
  const push = (name: string) => act(() => container.dispatch(StackActions.push(name)));

  push('Other');
  push('Feature');
  // The inner stack holds one screen, so this closes `Feature`. The count of 2 must not carry over
  // and close `Other` too.
  act(() => detail.pop(2));
  expect(names()).toEqual(['Main', 'Other']);
  act(() => detail.goBack());
  expect(names()).toEqual(['Main', 'Other']);

  push('Feature');
  push('Main');
  act(() => detail.goBack());
  expect(names()).toEqual(['Main', 'Other', 'Main']);

  push('Feature');
  // Now the inner stack holds `Detail` and `List`. Going back from `Detail` removes just that
  // route, so `Feature` stays open and shows `List`.
  act(() => detail.navigate('List'));
  act(() => detail.goBack());
  expect(container.getCurrentRoute()?.name).toBe('List');
  expect(names()).toEqual(['Main', 'Other', 'Main', 'Feature']);
});

test('keeps the new container when the old one unmounts late', () => {
  cleanup();
  const open = () =>
    render(
      <NavigationContainer ref={setNavigationContainer}>
        <Stack.Navigator>
          <Stack.Screen name="Detail" component={Detail} initialParams={{ id: 7 }} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
  const first = open();
  const next = open();
  // Both containers were mounted at once, and the second took over the registry. Unmounting the
  // first must not clear it; only the second's unmount does.
  first.unmount();
  expect(getNavigationContainer()?.getCurrentRoute()?.name).toBe('Detail');
  next.unmount();
  expect(getNavigationContainer()).toBeNull();
});
