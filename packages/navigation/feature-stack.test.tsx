/*
 * Drives a real navigation container from outside its screens to check when a stack from
 * `createFeatureStack` reuses an open screen and when it adds one.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { setNavigationContainer } from './container';
import { createFeatureStack } from './feature-stack';

type Routes = { Remark: { no: string; title?: string } };

/**
 * Only `no` identifies a screen, so a new `title` alone doesn't open another. The input is
 * uncontrolled: its text lasts only while that element stays mounted.
 */
const { FeatureStack } = createFeatureStack<Routes>({
  Remark: { component: ({ route }) => <input aria-label={route.params.no} />, requiredParams: ['no'], options: {} },
});
const container = createNavigationContainerRef<Routes>();
const setContainer = (mounted: typeof container.current) => {
  container.current = mounted;
  return setNavigationContainer(mounted as Parameters<typeof setNavigationContainer>[0]);
};
const field = (no: string) => screen.getByLabelText<HTMLInputElement>(no);

test('opens another record in a second screen and keeps the text typed in the first', () => {
  render(
    <NavigationContainer ref={setContainer}>
      <FeatureStack route={{}} />
    </NavigationContainer>,
  );
  act(() => container.navigate('Remark', { no: 'A' }));
  fireEvent.change(field('A'), { target: { value: '延误供货' } });
  act(() => container.navigate('Remark', { no: 'B' }));
  expect(field('B').value).toBe('');
  // Same `no` as the first screen, so that one is shown again with its text, and B is expected to
  // be gone.
  act(() => container.navigate('Remark', { no: 'A', title: '详情' }));
  expect(field('A').value).toBe('延误供货');
  expect(screen.queryByLabelText('B')).toBeNull();
});
