import {
  type CategoryRecord,
  categoryTree,
  productCategoryTree,
} from '@pelloq/business/for-hosts/category-select/categoryTrees';
import { withoutNulls } from '@pelloq/http/core';
import { Group } from '@pelloq/ui-kit/multi-select-tree';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { BreadcrumbsSelectTree, type BreadcrumbsSelectTreeProps, type SelectTreeHandle } from './BreadcrumbsSelectTree';
import { areaTree } from './trees';

const records: CategoryRecord[] = [
  { id: 1, parentId: null, code: 'a', name: '钢材' },
  { id: 2, parentId: null, code: 'b', name: '水泥' },
  { id: 3, parentId: 1, code: 'c', name: '螺纹钢' },
  { id: 4, parentId: 1, code: 'd', name: '线材' },
  { id: 5, parentId: 3, code: 'e', name: '三级螺纹' },
  { id: 6, code: 'f', name: '散落' },
];
const root = new Group<CategoryRecord>({ id: 0, name: '全部' }, 0);

function show(props: Partial<BreadcrumbsSelectTreeProps<CategoryRecord>> = {}) {
  const onSelectChange = jest.fn();
  const data = productCategoryTree(records);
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
  const lastCall = () => {
    const [changed, checked, chosen] = onSelectChange.mock.lastCall;
    const names = (nodes: Group<CategoryRecord>[]) => nodes.map(node => node.value?.name ?? node.id).join();
    return [names([changed].flat()), checked, names(chosen)];
  };
  return { lastCall, onSelectChange };
}

const row = (name: string) => screen.getByRole('checkbox', { name: new RegExp(`^${name}`) });
const tap = (name: string) => fireEvent.click(row(name));
const open = (name: string) => fireEvent.click(screen.getByRole('button', { name: `展开${name}` }));
const back = (name: string) => fireEvent.click(screen.getByRole('link', { name }));
const checkedRows = () =>
  screen
    .getAllByRole('checkbox')
    .filter(item => item.getAttribute('aria-checked') === 'true')
    .map(item => item.textContent);

test('one choice replaces the other, and a second press only reports', () => {
  const { lastCall } = show({ selectedItems: [{ id: 'a_0' }, { id: 'b_0' }] });
  expect(checkedRows()).toEqual(['钢材', '水泥']);
  tap('钢材');
  tap('水泥');
  expect(lastCall()).toEqual(['水泥', true, '水泥']);
  tap('水泥');
  expect(lastCall()).toEqual(['水泥', false, '']);
  expect(checkedRows()).toEqual(['水泥']);
});

test('with several choices a node takes its descendants along and follows its children', () => {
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

test('a level is checked whole, which one choice at a time refuses', () => {
  const handle = createRef<SelectTreeHandle<CategoryRecord>>();
  const { lastCall } = show({ multiple: true, onRef: handle });
  act(() => handle.current?.selectAll(true));
  expect(lastCall()).toEqual(['钢材,螺纹钢,线材,水泥', true, '钢材,螺纹钢,三级螺纹,线材,水泥']);
});

test('rows that open can be kept from being chosen', () => {
  const { onSelectChange } = show({ onlyLeafCanCheck: true });
  tap('钢材');
  expect(onSelectChange).not.toHaveBeenCalled();
  tap('水泥');
  expect(onSelectChange).toHaveBeenCalledTimes(1);
});

test('a path to start with keeps its steps when a node is opened', () => {
  const outputPath = jest.fn();
  const crumb = (name: string) => new Group<CategoryRecord>({ id: name, name }, 1);
  show({ inputPath: [root, crumb('甲'), crumb('乙')], outputPath });
  open('钢材');
  expect(screen.getAllByRole('link').map(link => link.textContent)).toEqual(['全部', '甲', '乙', '钢材']);
  expect(outputPath.mock.lastCall[0]).toHaveLength(4);
  expect(outputPath.mock.lastCall[1]).toBe(3);
});

test('trees hold what belongs to them', () => {
  const shape = (nodes: Group<{ name: string }>[]): unknown[] =>
    nodes.map(({ value, children }) => (children?.length ? [value.name, ...shape(children)] : value.name));
  for (const list of [records, withoutNulls(records)]) {
    expect(shape(productCategoryTree(list))).toEqual([['钢材', ['螺纹钢', '三级螺纹'], '线材'], '水泥']);
  }
  expect(shape(categoryTree(records))).toEqual([['钢材', '螺纹钢', '线材'], '水泥', '散落']);
  const areas = [
    { areaCode: '42', parentAreaCode: '0', name: '湖北省', level: 1 },
    { areaCode: '4201', parentAreaCode: '42', name: '武汉市', level: 2 },
  ];
  expect(shape(areaTree(areas))).toEqual([['湖北省', '武汉市'], '武汉市']);
});
