/*
 * Exercises `StatusTabs` through its roles, as a user would: tabs are pressed, options are chosen
 * in the picker, and the selected tab and the page are compared. By default there are three tabs,
 * of which 更多 opens a picker with two further statuses. Several tests render again with other
 * props, to imitate statuses that arrive in a later response.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { StatusTabs, type StatusTabsProps } from './StatusTabs';

// Replaced by a function that does nothing, so that the tabs can be rendered without a navigator.
jest.mock('@react-navigation/native', () => ({ useFocusEffect: () => {} }));

/**
 * Value and label are equal, so a status can be found by the text on the screen.
 */
const createStatus = (label: string) => ({ value: label, label });
const press = (element: HTMLElement) => fireEvent.click(element);
const tab = (name: string) => screen.getByRole('tab', { name });
/**
 * Options are in the document only while the picker is open.
 */
const isOpen = () => screen.queryAllByRole('option').length > 0;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
/**
 * Moves the fake clock inside `act`, so that state updates made by timers are rendered before the
 * next check.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

const getTabs = (props: Partial<StatusTabsProps<string>> = {}) => (
  <StatusTabs
    query={{}}
    tabs={['全部', '待确认', '更多'].map(createStatus)}
    others={['已完成', '已作废'].map(createStatus)}
    renderPage={({ label }) => <p>{label}的合同</p>}
    {...props}
  />
);
const open = (props?: Partial<StatusTabsProps<string>>) => render(getTabs(props));

test.each([
  { props: {}, afterOutside: true, afterOtherTab: false },
  { props: { staysOpen: true, closesUnchosen: true }, afterOutside: false, afterOtherTab: true },
])('with $props the picker is open after a press outside: $afterOutside, on another tab: $afterOtherTab', row => {
  open(row.props);
  press(tab('更多'));
  pass(300);
  press(screen.getByTestId('drop-down-outside'));
  expect(isOpen()).toBe(row.afterOutside);
  // If the press outside has closed the picker, it is opened again, so that the press on the other
  // tab starts from an open picker in both rows.
  if (!isOpen()) press(tab('更多'));
  press(tab('待确认'));
  expect(isOpen()).toBe(row.afterOtherTab);
});

test('keeps a picker without statuses closed, even when some are loaded later', () => {
  const { rerender } = open({ others: [] });
  press(tab('更多'));
  expect(tab('更多').getAttribute('aria-expanded')).toBe('false');
  // The earlier press must not be remembered: the picker stays closed when statuses arrive and
  // opens only on the next press.
  rerender(getTabs());
  expect(isOpen()).toBe(false);
  press(tab('更多'));
  expect(isOpen()).toBe(true);
});

test('closes the picker on the back key, even before a status was selected', () => {
  open();
  press(tab('更多'));
  fireEvent.keyUp(document.body, { key: 'Escape' });
  expect(isOpen()).toBe(false);
});

test('replaces the tab of the picker by the selected status', () => {
  const onChoose = jest.fn();
  open({ onChoose });
  press(tab('更多'));
  press(screen.getByRole('option', { name: '已作废' }));
  expect(onChoose).toHaveBeenCalledWith(createStatus('已作废'));
  expect(isOpen()).toBe(false);
  expect(tab('已作废').getAttribute('aria-selected')).toBe('true');
  expect(screen.getByText('已作废的合同')).toBeTruthy();
  expect(screen.queryByText('更多的合同')).toBeNull();
});

// The rows cover a label among the tabs, one among the picker's statuses, an unknown one, which
// ends on the picker's tab, and no label, which ends on the first tab.
test.each([
  ['待确认', '待确认'],
  ['已完成', '已完成'],
  ['没有的状态', '更多'],
  [undefined, '全部'],
])('opens a link to %s with %s', (firstLabel, label) => {
  open({ firstLabel });
  expect(tab(label).getAttribute('aria-selected')).toBe('true');
});

// In the first two rows 签章中 moves from index 2 to index 1, once because a tab before it is gone
// and once because the order is reversed. In the last row it is missing, so no tab is selected.
test.each([
  { statuses: '全部 签章中 更多', selected: ['签章中'] },
  { statuses: '更多 签章中 待确认 全部', selected: ['签章中'] },
  { statuses: '全部 待确认 更多', selected: [] },
])('stays on 签章中 when a later response contains $statuses', ({ statuses, selected }) => {
  const renderPage = jest.fn(({ label }) => <p>{label}的合同</p>);
  const before = { tabs: ['全部', '待确认', '签章中', '更多'].map(createStatus), renderPage };
  const { rerender } = open(before);
  press(tab('签章中'));
  const selectedTabs = () => screen.queryAllByRole('tab', { selected: true }).map(({ textContent }) => textContent);
  rerender(getTabs({ ...before, tabs: statuses.split(' ').map(createStatus) }));
  pass(1000);
  expect(selectedTabs()).toEqual(selected);
  // The page stays usable even when its tab is gone: it isn't inside an `inert` element.
  expect(screen.getByText('签章中的合同').closest('[inert]')).toBeNull();
  // Rendering a neighbour would mean that the pages had moved by index instead of following the
  // status.
  for (const neighbour of ['待确认', '更多']) expect(renderPage).not.toHaveBeenCalledWith(createStatus(neighbour));

  // Once the status is back in the response, its tab is selected again without a press.
  rerender(getTabs(before));
  expect(selectedTabs()).toEqual(['签章中']);
});

test('keeps the selected status on its tab when another tab is removed', () => {
  const { rerender } = open();
  press(tab('更多'));
  press(screen.getByRole('option', { name: '已作废' }));
  // The picker's tab moves from index 2 to 1 and has to keep both the chosen status and its page.
  rerender(getTabs({ tabs: ['全部', '更多'].map(createStatus) }));
  expect(tab('已作废').getAttribute('aria-selected')).toBe('true');
  expect(screen.getByText('已作废的合同')).toBeTruthy();
});
