/*
 * Checks where the theme mode comes from and when theme data arrives, using the real storage
 * module, so state left by one test would reach the next.
 */
import { KeyValueStorage } from '@pelloq/platform/storage';
import { act, renderHook, waitFor } from '@testing-library/react';
import { useTheme } from './useTheme';

beforeEach(() => KeyValueStorage.removeItem('theme'));

test('uses the system mode without storing it, and stores a selected mode', () => {
  const first = renderHook(() => useTheme());
  expect(first.result.current.themeMode).toBe('light');
  expect(KeyValueStorage.getItem('theme')).toBeFalsy();

  // Mounting the hook again shows that the mode was read back from storage, not kept in React
  // state.
  act(() => first.result.current.setThemeMode('dark'));
  first.unmount();
  expect(renderHook(() => useTheme()).result.current.themeMode).toBe('dark');
});

test('replaces the empty theme data after a function has loaded it', async () => {
  const tables = { light: { Button: { themeColor: 'red' } } };
  // Created outside the render callback, since a new options object would start the loading again
  // on the next render.
  const options = { data: () => Promise.resolve(tables) };
  const { result } = renderHook(() => useTheme(options));
  expect(result.current.themeData).toEqual({ light: {}, dark: {} });
  await waitFor(() => expect(result.current.themeData).toBe(tables));
});
