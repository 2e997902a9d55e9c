import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import { useEffect } from 'react';
import { type AppScreenProps, createAppStack } from './stack';

type Routes = { List: undefined; Detail: { id: number; onDone?: () => void } };

const Stack = createAppStack<Routes>();
const List = () => null;
let detail: AppScreenProps<Routes, 'Detail'>['navigation'];
const Detail = ({ navigation }: AppScreenProps<Routes, 'Detail'>) => {
  useEffect(() => {
    detail = navigation;
  }, [navigation]);
  return null;
};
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
        <Stack.Screen name="List" component={List} />
        <Stack.Screen name="Detail" component={Detail} />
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

test('a screen that is closed leaves no more, and takes no other one away', () => {
  open(7);
  open(8);
  const left = detail;
  act(() => left.goBack());
  act(() => left.goBack());
  act(() => left.replace('Detail', { id: 9 }));
  expect(ids()).toEqual([undefined, 7]);
});
