import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import { createAppStack } from './stack';

type Routes = { List: undefined; Detail: { id: number; onDone?: () => void } };

const Stack = createAppStack<Routes>();
const Screen = () => null;
const container = createNavigationContainerRef<Routes>();

const open = (id: number) =>
  act(() => container.dispatch(StackActions.push('Detail', { id, onDone: () => undefined })));
const ids = () => container.getRootState()?.routes.map(({ params }) => (params as { id: number } | undefined)?.id);

beforeEach(() => {
  jest.useFakeTimers();
  // React Navigation doubts functions among parameters, which would be lost with a saved state; this app saves none.
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="List" component={Screen} />
        <Stack.Screen name="Detail" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a double tap opens one screen; another page, or the same one later, opens again', () => {
  open(7);
  open(7);
  expect(ids()).toEqual([undefined, 7]);
  open(8);
  expect(ids()).toEqual([undefined, 7, 8]);
  act(() => container.goBack());
  open(8);
  expect(ids()).toEqual([undefined, 7, 8]);
  act(() => jest.advanceTimersByTime(1000));
  open(8);
  expect(ids()).toEqual([undefined, 7, 8, 8]);
});

test('navigating to an open screen returns to it and hands it the new parameters', () => {
  open(7);
  act(() => container.navigate('List'));
  expect(ids()).toEqual([undefined]);
  open(7);
  act(() => container.navigate('Detail', { id: 9 }));
  expect(ids()).toEqual([undefined, 9]);
});
