/*
 * Checks which source wins when the theme hooks resolve a component's colors: a prop, the app's
 * theme or the built-in light record. The tests render the hooks, where a theme matters inside an
 * application context, and compare what they return.
 */
import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { ApplicationContext, type ApplicationValue } from '../application';
import { useComponentColors, useComponentColorsWithDefaults, useThemeByKey } from '.';

type ThemeFields = Pick<ApplicationValue, 'theme' | 'themeMode'>;

/**
 * Builds the options for `renderHook`. The cast is needed because the value holds just the theme
 * fields of the context.
 */
function withApplication(value: ThemeFields) {
  return {
    wrapper: ({ children }: { children: ReactNode }) => (
      <ApplicationContext value={value as ApplicationValue}>{children}</ApplicationContext>
    ),
  };
}

const builtIn = { themeColor: '#1A72FF', textThemeColor: '#fff' };
const red = { Button: { themeColor: 'red' } };

// Dark mode reads just the app's dark table, so a lone light theme is ignored and the button keeps
// #1A72FF. `Palette` is spread over the component's own entry, so blue beats red.
test.each<[string, ThemeFields, object]>([
  ['no theme', {}, builtIn],
  ['no theme in dark mode', { themeMode: 'dark' }, builtIn],
  ['a light theme', { theme: { light: red } }, { ...builtIn, themeColor: 'red' }],
  ['only a light theme in dark mode', { theme: { light: red }, themeMode: 'dark' }, builtIn],
  ['a dark theme', { theme: { dark: red }, themeMode: 'dark' }, { ...builtIn, themeColor: 'red' }],
  ['a theme without button colors', { theme: { light: {} } }, builtIn],
  [
    'palette colors that override those of the button',
    { theme: { light: { ...red, Palette: { themeColor: 'blue' } } } },
    { ...builtIn, themeColor: 'blue' },
  ],
])('returns the colors of a button with %s', (_, value, colors) => {
  expect(renderHook(() => useComponentColors('Button'), withApplication(value)).result.current).toEqual(colors);
});

test('prefers a color prop over the theme unless it is undefined', () => {
  // The undefined prop falls through to the theme, which has no `textThemeColor` either, so the
  // built-in #fff remains.
  const colorProps = { themeColor: 'green', textThemeColor: undefined };
  const { result } = renderHook(
    () => useComponentColors('Button', colorProps),
    withApplication({ theme: { light: red } }),
  );
  expect(result.current).toEqual({ themeColor: 'green', textThemeColor: '#fff' });
});

test('falls back to the passed colors for a component without built-in ones', () => {
  // No theme is supplied, so the first hook looks for "Dialog" in the built-in light themes and
  // finds nothing.
  const { result } = renderHook(() => [
    useThemeByKey('Dialog'),
    useComponentColorsWithDefaults('Dialog', { titleColor: 'black' }).titleColor,
  ]);
  expect(result.current).toEqual([undefined, 'black']);
});
