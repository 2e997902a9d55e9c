import { act, fireEvent, render, screen } from '@testing-library/react';
import { StatusTabs, type StatusTabsProps } from './StatusTabs';

jest.mock('@react-navigation/native', () => ({ useFocusEffect: () => {} }));

const named = (label: string) => ({ value: label, label });
const press = (element: HTMLElement) => fireEvent.click(element);
const tab = (name: string) => screen.getByRole('tab', { name });
const isOpen = () => screen.queryAllByRole('option').length > 0;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

const tabsWith = (props: Partial<StatusTabsProps<string>> = {}) => (
  <StatusTabs
    query={{}}
    tabs={['全部', '待确认', '更多'].map(named)}
    others={['已完成', '已作废'].map(named)}
    renderPage={({ label }) => <p>{label}的合同</p>}
    {...props}
  />
);
const open = (props?: Partial<StatusTabsProps<string>>) => render(tabsWith(props));

test.each([
  { given: {}, afterOutside: true, afterOtherTab: false },
  { given: { staysOpen: true, closesUnchosen: true }, afterOutside: false, afterOtherTab: true },
])('with $given the picker is open after a press outside: $afterOutside, on another tab: $afterOtherTab', row => {
  open(row.given);
  press(tab('更多'));
  pass(300);
  press(screen.getByTestId('drop-down-outside'));
  expect(isOpen()).toBe(row.afterOutside);
  if (!isOpen()) press(tab('更多'));
  press(tab('待确认'));
  expect(isOpen()).toBe(row.afterOtherTab);
});

test('a picker without statuses stays closed, also once there are some', () => {
  const { rerender } = open({ others: [] });
  press(tab('更多'));
  expect(tab('更多').getAttribute('aria-expanded')).toBe('false');
  rerender(tabsWith());
  expect(isOpen()).toBe(false);
  press(tab('更多'));
  expect(isOpen()).toBe(true);
});

test('the back key closes the picker, also before anything was chosen', () => {
  open();
  press(tab('更多'));
  fireEvent.keyUp(document.body, { key: 'Escape' });
  expect(isOpen()).toBe(false);
});

test('what is chosen takes the place of the tab with the picker', () => {
  const onChoose = jest.fn();
  open({ onChoose });
  press(tab('更多'));
  press(screen.getByRole('option', { name: '已作废' }));
  expect(onChoose).toHaveBeenCalledWith(named('已作废'));
  expect(isOpen()).toBe(false);
  expect(tab('已作废').getAttribute('aria-selected')).toBe('true');
  expect(screen.getByText('已作废的合同')).toBeTruthy();
  expect(screen.queryByText('更多的合同')).toBeNull();
});

test.each([
  ['待确认', '待确认'],
  ['已完成', '已完成'],
  ['没有的状态', '更多'],
  [undefined, '全部'],
])('asked for %s it opens with %s', (firstLabel, label) => {
  open({ firstLabel });
  expect(tab(label).getAttribute('aria-selected')).toBe('true');
});

test.each([
  { statuses: '全部 签章中 更多', selected: ['签章中'] },
  { statuses: '更多 签章中 待确认 全部', selected: ['签章中'] },
  { statuses: '全部 待确认 更多', selected: [] },
])('with $statuses in a later answer the user stays on 签章中', ({ statuses, selected }) => {
  const renderPage = jest.fn(({ label }) => <p>{label}的合同</p>);
  const before = { tabs: ['全部', '待确认', '签章中', '更多'].map(named), renderPage };
  const { rerender } = open(before);
  press(tab('签章中'));
  const selectedTabs = () => screen.queryAllByRole('tab', { selected: true }).map(({ textContent }) => textContent);
  rerender(tabsWith({ ...before, tabs: statuses.split(' ').map(named) }));
  pass(1000);
  expect(selectedTabs()).toEqual(selected);
  expect(screen.getByText('签章中的合同').closest('[inert]')).toBeNull();
  for (const neighbour of ['待确认', '更多']) expect(renderPage).not.toHaveBeenCalledWith(named(neighbour));

  rerender(tabsWith(before));
  expect(selectedTabs()).toEqual(['签章中']);
});

test('what was chosen stays with its tab when another tab goes', () => {
  const { rerender } = open();
  press(tab('更多'));
  press(screen.getByRole('option', { name: '已作废' }));
  rerender(tabsWith({ tabs: ['全部', '更多'].map(named) }));
  expect(tab('已作废').getAttribute('aria-selected')).toBe('true');
  expect(screen.getByText('已作废的合同')).toBeTruthy();
});
