/*
 * Renders a small tree of regions and drives it through its checkboxes, open buttons, path links
 * and handle. The tests compare the last reported change and the text of the visible rows. Their
 * steps build on each other, because checks persist while moving between levels.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { Group } from './Group';
import { MultiSelectTree, type MultiSelectTreeHandle } from './MultiSelectTree';

type Shape = { [name: string]: Shape };

/**
 * Uses each name as the id too, so names must be unique across the whole shape.
 */
function grow(shape: Shape, level = 0, pid = ''): Group<string>[] {
  return Object.entries(shape).map(([name, below]) => {
    const node = new Group(name, level);
    node.id = name;
    node.pid = pid;
    node.children = grow(below, level + 1, name);
    return node;
  });
}

function show() {
  const onSelectChange = jest.fn();
  const handle = createRef<MultiSelectTreeHandle>();
  const data = grow({ 华中: { 湖北: { 武汉: {}, 宜昌: {} }, 湖南: {} }, 华东: {} });
  const root = new Group('全国', 0);
  // The path link of the root shows these children, which leads back to the first level.
  root.children = data;
  render(
    <MultiSelectTree
      data={data}
      inputPath={[root]}
      textExtractor={name => name}
      rightIcon="icnavigation_arrow_right"
      onSelectChange={onSelectChange}
      onRef={handle}
    />,
  );
  return {
    selectAll: (checked: boolean) => act(() => handle.current?.selectAll(checked)),
    lastCall: () => {
      const [nodes, checked] = onSelectChange.mock.lastCall;
      return [nodes.map((node: Group<string>) => node.value).join(' '), checked];
    },
  };
}

/**
 * Matches only the start, since a count such as 已选2项 can follow the name.
 */
const row = (name: string) => screen.getByRole('checkbox', { name: new RegExp(`^${name}`) });
const tap = (name: string) => fireEvent.click(row(name));
const open = (name: string) => fireEvent.click(screen.getByRole('button', { name: `展开${name}` }));
const back = (name: string) => fireEvent.click(screen.getByRole('link', { name }));
/** Text of each row, with a check mark on the checked ones. */
const rows = () =>
  screen
    .getAllByRole('checkbox')
    .map(item => item.textContent + (item.getAttribute('aria-checked') === 'true' ? '✓' : ''))
    .join(' ');

test('checks all descendants of a node, and unchecks only the direct parent of an unchecked child', () => {
  const { lastCall } = show();
  tap('华中');
  expect(lastCall()).toEqual(['华中 湖北 武汉 宜昌 湖南', true]);
  expect(rows()).toBe('华中已选2项✓ 华东');

  open('华中');
  open('湖北');
  expect(rows()).toBe('武汉✓ 宜昌✓');
  tap('武汉');
  expect(lastCall()).toEqual(['武汉', false]);
  back('华中');
  expect(rows()).toBe('湖北已选1项 湖南✓');
  // 华中 stays checked although 湖北 below it no longer is. Its count covers direct children only, so
  // it drops from 2 to 1.
  back('全国');
  expect(rows()).toBe('华中已选1项✓ 华东');

  open('华中');
  tap('湖北');
  back('全国');
  expect(rows()).toBe('华中已选2项✓ 华东');
});

test('checks and unchecks a whole level', () => {
  const { selectAll, lastCall } = show();
  open('华中');
  selectAll(true);
  // Only the open level and its descendants are reported, so 华中 itself is missing.
  expect(lastCall()).toEqual(['湖北 武汉 宜昌 湖南', true]);
  expect(rows()).toBe('湖北已选2项✓ 湖南✓');
  selectAll(false);
  back('全国');
  expect(rows()).toBe('华中 华东');
});
