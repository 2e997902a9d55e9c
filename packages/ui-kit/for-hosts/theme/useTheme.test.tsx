import { KeyValueStorage } from '@pelloq/platform/storage';
import { act, renderHook, waitFor } from '@testing-library/react';
import { useTheme } from './useTheme';

beforeEach(() => KeyValueStorage.removeItem('theme'));

test('the first start follows the system and stores nothing; a chosen mode lasts', () => {
  const first = renderHook(() => useTheme());
  expect(first.result.current.themeMode).toBe('light');
  expect(KeyValueStorage.getItem('theme')).toBeFalsy();

  act(() => first.result.current.setThemeMode('dark'));
  first.unmount();
  expect(renderHook(() => useTheme()).result.current.themeMode).toBe('dark');
});

test('tables that a function loads replace the empty ones', async () => {
  const tables = { light: { Button: { themeColor: 'red' } } };
  const options = { data: () => Promise.resolve(tables) };
  const { result } = renderHook(() => useTheme(options));
  expect(result.current.themeData).toEqual({ light: {}, dark: {} });
  await waitFor(() => expect(result.current.themeData).toBe(tables));
});
