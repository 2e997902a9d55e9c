/*
 * Tests the cascader through what the user sees: the tabs of the path and the labels of the listed
 * level. One small tree is served either whole as `dataSource` or level by level through
 * `loadLevel`, and both ways have to give the same result. The helpers wrap rendering and presses
 * in `act`, so that a mocked load has settled before the next step.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Cascader, type CascaderNode, type CascaderProps, CascaderView, SpaceDataLocation } from '.';

const leaf = (key: string): CascaderNode => ({ key, label: key, hasChild: false });
const branch = (key: string, ...children: CascaderNode[]) => ({ key, label: key, hasChild: true, children });
const tree = [branch('建筑', branch('土建', leaf('模板'), leaf('钢筋'))), leaf('咨询')];

/** Mocks a service that returns one level of the tree at a time, without the levels below. */
const loadLevel = jest.fn(async (parent?: CascaderNode) => {
  // Searches depth-first for the parent's key and returns its children, so keys must be unique in
  // the tree. For 土建 it descends through 建筑 and returns 模板 and 钢筋.
  const findChildren = (nodes: CascaderNode[]): CascaderNode[] =>
    nodes.flatMap(({ key, children = [] }) => (key === parent?.key ? children : findChildren(children)));
  // Leaves out `children` but keeps `hasChild`, which is what makes the component request the next
  // level.
  return (parent ? findChildren(tree) : tree).map(({ key, label, hasChild }) => ({ key, label, hasChild }));
});

const path = () => screen.getAllByRole('tab').map(entry => entry.textContent);
const keys = (nodes: CascaderNode[]) => nodes.map(({ key }) => key);

/** Presses the label in the list or, if the list doesn't contain it, in the path above. */
async function press(...labels: string[]) {
  for (const label of labels) {
    await act(async () => {
      // `getAllByText` throws if the label is nowhere on screen, so a wrong step fails here.
      fireEvent.click(screen.getAllByText(label).at(-1) as HTMLElement);
    });
  }
}

async function show(props: CascaderProps) {
  await act(async () => {
    render(<Cascader placeholder="请选择" {...props} />);
  });
}

const { start, end } = SpaceDataLocation;

// With the placeholder at the end, pressing 模板 and then 钢筋 swaps the leaf, since a selection
// replaces the last entry. Pressing 建筑 in the path cuts it after that node and lists its siblings,
// such as 咨询.
test.each([
  { at: end, presses: ['建筑'], path: ['建筑', '请选择'], list: '土建' },
  { at: end, presses: ['建筑', '土建'], path: ['建筑', '土建', '请选择'], list: '钢筋' },
  { at: end, presses: ['建筑', '土建', '模板', '钢筋'], path: ['建筑', '土建', '钢筋'], list: '模板' },
  { at: end, presses: ['建筑', '土建', '建筑'], path: ['建筑'], list: '咨询' },
  { at: start, presses: ['建筑', '土建'], path: ['请选择', '建筑', '土建'], list: '钢筋' },
  { at: start, presses: ['建筑', '土建', '建筑'], path: ['请选择', '建筑'], list: '土建' },
])('shows the path $path after pressing $presses', async ({ at, presses, path: expected, list }) => {
  for (const source of [{ dataSource: tree }, { onLoadData: loadLevel }]) {
    await show({ ...source, spaceDataLocation: at });
    await press(...presses);
    expect(path()).toEqual(expected);
    screen.getByText(list);
    // The second source renders in the same test, and without this `path` would collect the tabs
    // of both cascaders.
    cleanup();
  }
});

test('keeps the current path when a level fails to load, and allows a retry', async () => {
  const onSelected = jest.fn();
  // The first rejection hits the load on mount, which brings up the retry button. The second one
  // hits the children of 建筑. Each is used up by one call, so the last press loads normally.
  loadLevel.mockRejectedValueOnce(new Error('offline'));
  await show({ onLoadData: loadLevel, onSelected });
  await press('重试一下');
  loadLevel.mockRejectedValueOnce(new Error('offline'));
  await press('建筑');
  expect(path()).toEqual(['请选择']);
  expect(onSelected).not.toHaveBeenCalled();

  await press('建筑');
  expect(path()).toEqual(['建筑', '请选择']);
});

test('restores a path that onSelected has reported', async () => {
  const onSelected = jest.fn();
  await show({ onLoadData: loadLevel, onSelected });
  await press('建筑', '土建');
  // The reported path includes the placeholder after 土建, so restoring has to cope with it.
  const [, reportedPath] = onSelected.mock.lastCall;
  cleanup();

  await show({ onLoadData: loadLevel, lastPaths: reportedPath, onSelected });
  expect(path()).toEqual(['建筑', '土建', '请选择']);
  // The node before the placeholder is reported, not the placeholder itself.
  expect(onSelected.mock.lastCall[0].key).toBe('土建');
  await press('钢筋');
  expect(keys(onSelected.mock.lastCall[1])).toEqual(['建筑', '土建', '钢筋']);
});

test('closes the sheet when a node without children is selected', async () => {
  const onRequestClose = jest.fn();
  render(<CascaderView dataSource={tree} selectedKey="钢筋" onRequestClose={onRequestClose} />);
  expect(path()).toEqual(['建筑', '土建', '钢筋']);
  // Pressing 建筑 in the path selects it again, but it has children, so the sheet stays open.
  await press('建筑');
  expect(onRequestClose).not.toHaveBeenCalled();
  await press('咨询');
  expect(onRequestClose.mock.lastCall[0].key).toBe('咨询');
});
