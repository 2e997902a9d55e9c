/*
 * Counts how often the hook calls `reload` as a list is hidden, shown and told of writes. `open`
 * mounts the list below two visibility levels and returns a function that moves it to a place, may
 * report a write, and then runs the timers. Each step thus yields its own count.
 */
import { VisibilityProvider } from '@pelloq/hooks';
import { act, render } from '@testing-library/react';
import { type ReloadOptions, useReloadAfterWrites } from './useReloadAfterWrites';
import { invalidateRecords } from './writes';

type Place = { screen: boolean; tab: boolean };

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

/** Opens a list in a tab of a screen. */
function open(options?: ReloadOptions) {
  const reload = jest.fn();
  function List() {
    useReloadAfterWrites(reload, options);
    return null;
  }
  const getPage = ({ screen, tab }: Place) => (
    <VisibilityProvider when={screen}>
      <VisibilityProvider when={tab}>
        <List />
      </VisibilityProvider>
    </VisibilityProvider>
  );
  // Strict mode runs effects twice on mount, so a subscription that isn't cleaned up would turn
  // one write into two reloads.
  const view = render(getPage({ screen: true, tab: true }), { reactStrictMode: true });
  /** Shows or hides the list, calls `then` at the same moment, and returns the number of reloads. */
  const countReloads = (place: Place, then?: () => void) => {
    view.rerender(getPage(place));
    // Runs before the timers, so the write arrives while the hook's check on return is still
    // waiting.
    act(() => then?.());
    jest.runAllTimers();
    const { length } = reload.mock.calls;
    reload.mockClear();
    return length;
  };
  return countReloads;
}

const shown = { screen: true, tab: true };

test.each([
  { screen: false, tab: true },
  { screen: true, tab: false },
])('reloads after a write: at once if visible, otherwise once on return (%o)', hidden => {
  const countReloads = open();
  expect(countReloads(shown, invalidateRecords)).toBe(1);
  expect(countReloads(hidden)).toBe(0);

  // Both writes set the same flag, so the return below causes one reload, not two.
  act(invalidateRecords);
  act(invalidateRecords);
  // Moving from one hidden place to another isn't a return, so the reload stays due.
  expect(countReloads({ screen: false, tab: false })).toBe(0);
  expect(countReloads(shown)).toBe(1);
  expect(countReloads(hidden)).toBe(0);
  expect(countReloads(shown)).toBe(0);
});

test('with `onFocus`, reloads on each return, and only once if there was a write too', () => {
  const countReloads = open({ onFocus: true });
  expect(countReloads({ screen: false, tab: true })).toBe(0);
  act(invalidateRecords);
  expect(countReloads(shown)).toBe(1);
  expect(countReloads({ screen: true, tab: false })).toBe(0);
  // A form closes and reports its write at the same moment.
  expect(countReloads(shown, invalidateRecords)).toBe(1);
});
