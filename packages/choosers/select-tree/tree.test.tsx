/*
 * Tests the breadcrumb selection tree through its rendered rows, with one small tree of materials.
 * `show` renders the component with a mocked `onSelectChange`, the helpers press rows, icons and
 * breadcrumbs by their accessible names, and `lastCall` turns the latest callback arguments into
 * strings of names. The order within those strings matters, since selected items are listed in the
 * order of selection.
 */
import { Group } from '@pelloq/ui-kit/multi-select-tree';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { BreadcrumbsSelectTree, type BreadcrumbsSelectTreeProps, type SelectTreeHandle } from './BreadcrumbsSelectTree';
import { createTreeNodes } from './trees';

type Category = { code: string; name: string; children?: Category[] };

/**
 * Three levels deep on one branch, so that direct children can be told from deeper descendants.
 * With the IDs from `categories`, the nodes are `a_0`, `c_1`, `e_2` and `d_1`.
 */
const steel: Category = {
  code: 'a',
  name: '钢材',
  children: [
    { code: 'c', name: '螺纹钢', children: [{ code: 'e', name: '三级螺纹' }] },
    { code: 'd', name: '线材' },
  ],
};
const categories = () =>
  createTreeNodes([steel, { code: 'b', name: '水泥' }], {
    idOf: ({ code }, level) => `${code}_${level}`,
    childrenOf: ({ children }) => children,
  });
const root = new Group<Category>({ code: '', name: '全部' }, 0);

function show(props: Partial<BreadcrumbsSelectTreeProps<Category>> = {}) {
  const onSelectChange = jest.fn();
  const data = categories();
  render(
    <BreadcrumbsSelectTree
      data={data}
      inputPath={[root]}
      textExtractor={({ name }) => name}
      loading={false}
      onSelectChange={onSelectChange}
      {...props}
    />,
  );
  // `changed` can be one node or an array, hence the `flat`. An item without a `value` is listed
  // by its ID.
  const lastCall = () => {
    const [changed, checked, chosen] = onSelectChange.mock.lastCall;
    const names = (nodes: Group<Category>[]) => nodes.map(node => node.value?.name ?? node.id).join();
    return [names([changed].flat()), checked, names(chosen)];
  };
  return { lastCall, onSelectChange };
}

/**
 * Matches only the start of the name, because a row with checked children also contains their
 * count, as in `钢材已选2项`.
 */
const row = (name: string) => screen.getByRole('checkbox', { name: new RegExp(`^${name}`) });
const tap = (name: string) => fireEvent.click(row(name));
const open = (name: string) => fireEvent.click(screen.getByRole('button', { name: `展开${name}` }));
const back = (name: string) => fireEvent.click(screen.getByRole('link', { name }));
const checkedRows = () =>
  screen
    .getAllByRole('checkbox')
    .filter(item => item.getAttribute('aria-checked') === 'true')
    .map(item => item.textContent);

// Tapping the preselected 钢材 unchecks it and clears the other check mark too, so the next tap on
// 水泥 checks it. The last tap removes 水泥 from the selected items, yet its row stays checked as the
// `current` node.
test('single selection replaces the selected node and keeps it checked when it is pressed again', () => {
  const { lastCall } = show({ selectedItems: [{ id: 'a_0' }, { id: 'b_0' }] });
  expect(checkedRows()).toEqual(['钢材', '水泥']);
  tap('钢材');
  tap('水泥');
  expect(lastCall()).toEqual(['水泥', true, '水泥']);
  tap('水泥');
  expect(lastCall()).toEqual(['水泥', false, '']);
  expect(checkedRows()).toEqual(['水泥']);
});

// Checking 钢材 reports the node and its direct children as changed, while the selected items also
// include 三级螺纹. 线材 stays first because it was selected earlier. Unchecking 线材 also unchecks 钢材 and
// leaves one checked child; checking it again completes the level, so 钢材 returns, now at the end.
test('multiple selection checks the descendants of a node, and its parent if all siblings are checked', () => {
  const { lastCall } = show({ multiple: true });
  open('钢材');
  tap('线材');
  back('全部');
  tap('钢材');
  expect(lastCall()).toEqual(['钢材,螺纹钢,线材', true, '线材,钢材,螺纹钢,三级螺纹']);
  expect(checkedRows()).toEqual(['钢材已选2项']);

  open('钢材');
  tap('线材');
  expect(lastCall()).toEqual(['线材', false, '螺纹钢,三级螺纹']);
  back('全部');
  expect(checkedRows()).toEqual([]);
  screen.getByText('已选1项');

  open('钢材');
  tap('线材');
  expect(lastCall()).toEqual(['线材', true, '螺纹钢,三级螺纹,线材,钢材']);
});

test('selectAll checks the whole level', () => {
  const handle = createRef<SelectTreeHandle<Category>>();
  const { lastCall } = show({ multiple: true, onRef: handle });
  act(() => handle.current?.selectAll(true));
  expect(lastCall()).toEqual(['钢材,螺纹钢,线材,水泥', true, '钢材,螺纹钢,三级螺纹,线材,水泥']);
});

test('onlyLeafCanCheck disables rows with children', () => {
  const { onSelectChange } = show({ onlyLeafCanCheck: true });
  tap('钢材');
  expect(onSelectChange).not.toHaveBeenCalled();
  tap('水泥');
  expect(onSelectChange).toHaveBeenCalledTimes(1);
});

// With three initial breadcrumbs, the opened node becomes the fourth, at index 3, which
// `outputPath` gets as its second argument.
test('appends an opened node to the initial breadcrumbs', () => {
  const outputPath = jest.fn();
  const crumb = (name: string) => new Group<Category>({ code: name, name }, 1);
  show({ inputPath: [root, crumb('甲'), crumb('乙')], outputPath });
  open('钢材');
  expect(screen.getAllByRole('link').map(link => link.textContent)).toEqual(['全部', '甲', '乙', '钢材']);
  expect(outputPath.mock.lastCall[0]).toHaveLength(4);
  expect(outputPath.mock.lastCall[1]).toBe(3);
});
