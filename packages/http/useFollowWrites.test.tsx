import { InSight } from '@pelloq/hooks';
import { act, render } from '@testing-library/react';
import { type FollowOptions, useFollowWrites } from './useFollowWrites';
import { announceWrite } from './writes';

type Place = { screen: boolean; tab: boolean };

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

/** A list in one of the tabs of a screen. */
function open(options?: FollowOptions) {
  const reload = jest.fn();
  function List() {
    useFollowWrites(reload, options);
    return null;
  }
  const page = ({ screen, tab }: Place) => (
    <InSight when={screen}>
      <InSight when={tab}>
        <List />
      </InSight>
    </InSight>
  );
  const view = render(page({ screen: true, tab: true }), { reactStrictMode: true });
  /** How often it loads anew until the user has got there, and what happens in the same moment is over. */
  const loadsUntil = (place: Place, atOnce?: () => void) => {
    view.rerender(page(place));
    act(() => atOnce?.());
    jest.runAllTimers();
    const { length } = reload.mock.calls;
    reload.mockClear();
    return length;
  };
  return loadsUntil;
}

const shown = { screen: true, tab: true };

test.each([
  { screen: false, tab: true },
  { screen: true, tab: false },
])('what is written is loaded at once in sight, else a single time on return (%o)', behind => {
  const loadsUntil = open();
  expect(loadsUntil(shown, announceWrite)).toBe(1);
  expect(loadsUntil(behind)).toBe(0);

  act(announceWrite);
  act(announceWrite);
  expect(loadsUntil({ screen: false, tab: false })).toBe(0);
  expect(loadsUntil(shown)).toBe(1);
  expect(loadsUntil(behind)).toBe(0);
  expect(loadsUntil(shown)).toBe(0);
});

test('what others change too is loaded on each return, once also after a write', () => {
  const loadsUntil = open({ onFocus: true });
  expect(loadsUntil({ screen: false, tab: true })).toBe(0);
  act(announceWrite);
  expect(loadsUntil(shown)).toBe(1);
  expect(loadsUntil({ screen: true, tab: false })).toBe(0);
  // As from a form that closes once it is written.
  expect(loadsUntil(shown, announceWrite)).toBe(1);
});
