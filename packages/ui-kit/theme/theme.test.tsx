import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { ApplicationContext, type ApplicationValue } from '../application';
import { useComponentColors, useLightColors, useThemeByKey } from '.';

type ThemeFields = Pick<ApplicationValue, 'theme' | 'themeMode'>;

function underApp(value: ThemeFields) {
  return {
    wrapper: ({ children }: { children: ReactNode }) => (
      <ApplicationContext value={value as ApplicationValue}>{children}</ApplicationContext>
    ),
  };
}

const builtIn = { themeColor: '#1A72FF', textThemeColor: '#fff' };
const red = { Button: { themeColor: 'red' } };

test.each<[string, ThemeFields, object]>([
  ['no theme', {}, builtIn],
  ['no theme in dark mode', { themeMode: 'dark' }, builtIn],
  ['light table', { theme: { light: red } }, { ...builtIn, themeColor: 'red' }],
  ['light table only, in dark mode', { theme: { light: red }, themeMode: 'dark' }, builtIn],
  ['dark table', { theme: { dark: red }, themeMode: 'dark' }, { ...builtIn, themeColor: 'red' }],
  ['table without the component', { theme: { light: {} } }, builtIn],
  [
    'palette over the component',
    { theme: { light: { ...red, Palette: { themeColor: 'blue' } } } },
    { ...builtIn, themeColor: 'blue' },
  ],
])('a button takes its colours with %s', (_, value, colors) => {
  expect(renderHook(() => useComponentColors('Button'), underApp(value)).result.current).toEqual(colors);
});

test('an own colour wins over the theme, an unset one does not', () => {
  const own = { themeColor: 'green', textThemeColor: undefined };
  const { result } = renderHook(() => useComponentColors('Button', own), underApp({ theme: { light: red } }));
  expect(result.current).toEqual({ themeColor: 'green', textThemeColor: '#fff' });
});

test('a component outside the built-in tables falls back to its own light record', () => {
  const { result } = renderHook(() => [
    useThemeByKey('Dialog'),
    useLightColors('Dialog', { titleColor: 'black' }).titleColor,
  ]);
  expect(result.current).toEqual([undefined, 'black']);
});
