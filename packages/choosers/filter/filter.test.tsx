/*
 * Drives a `FilterView` with a `Filter.Group` panel through its headers, options and buttons, then
 * checks what reaches the callbacks and whether the panel is still open. `List` plays the parent
 * component: it holds the chosen items and passes the same panel for both headers. The group label
 * 投标 is text of the panel, not of a header, so finding it shows that the panel is open.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Filter, type FilterItem, FilterView } from '.';
import { getFilterTagWidth } from './FilterGroupPanel';

const states = [
  { key: 1, label: '报名中', value: 1 },
  { key: 2, label: '已截止', value: 2 },
];
const headers = [
  { key: 'state', label: '状态' },
  { key: 'area', label: '地区' },
];

function List({
  onChange,
  onConfirm,
}: {
  onChange?: (index: number) => void;
  onConfirm?: (items: FilterItem[]) => void;
}) {
  const [chosen, setChosen] = useState<FilterItem[]>([]);
  const panel = (
    <Filter.Group
      selectedItems={chosen}
      onPress={item => setChosen([...chosen, item])}
      onReset={() => setChosen([])}
      onConfirm={hide => {
        onConfirm?.(chosen);
        hide?.();
      }}
    />
  );
  return (
    <FilterView
      headers={headers}
      onChange={onChange}
      filter={{ contentElement: panel, dataSource: [{ groupLabel: '投标', data: states }] }}
    />
  );
}

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const choose = (name: string) => fireEvent.click(screen.getByRole('option', { name }));

test('selects, resets and confirms options, then closes the panel', () => {
  const onConfirm = jest.fn();
  render(<List onConfirm={onConfirm} />);
  press('状态');
  choose('报名中');
  press('重置');
  choose('已截止');
  press('确定');
  // Only the second option may arrive. Had the reset left 报名中 in `chosen`, the array would hold
  // both states.
  expect(onConfirm).toHaveBeenCalledWith([states[1]]);
  expect(screen.queryByText('投标')).toBeNull();
});

test('closes the panel when its header is pressed again, and switches it for another header', () => {
  const onChange = jest.fn();
  render(<List onChange={onChange} />);
  press('状态');
  press('地区');
  screen.getByText('投标');
  press('地区');
  expect(screen.queryByText('投标')).toBeNull();
  // A press that closes the panel is reported too: opening 0, switching to 1 and closing 1 give
  // `[0, 1, 1]`.
  expect(onChange.mock.calls.map(([index]) => index)).toEqual([0, 1, 1]);

  press('状态');
  fireEvent.click(screen.getByTestId('drop-down-outside'));
  expect(screen.queryByText('投标')).toBeNull();
});

test.each([
  [390, 90],
  [360, 83],
  [300, 90],
])('in a window %i px wide, a tag is %i px wide', (window, width) => {
  expect(getFilterTagWidth(window)).toBe(width);
});
