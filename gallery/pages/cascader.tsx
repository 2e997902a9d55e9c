/*
 * Tries the cascader in place and as a dialog, with a tree that is complete from the start and
 * with one that is loaded level by level.
 */
import { Cascader, CascaderModal, type CascaderNode, SpaceDataLocation } from '@pelloq/ui-kit/for-hosts';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Sample, SampleButton, Samples } from '../Sample';

export const title = 'Cascader';

/**
 * The label doubles as the key, so labels have to be unique within the tree. That is also why
 * `selectedKey` below can be a plain label.
 */
const branch = (label: string, ...children: CascaderNode[]) => ({ key: label, label, hasChild: true, children });
const leaf = (label: string) => ({ key: label, label, hasChild: false });
/**
 * The branches end at different depths, after three levels, two levels and one.
 */
const trades = [
  branch(
    '建筑工程',
    branch('土建施工', leaf('模板工程'), leaf('钢筋工程'), leaf('混凝土工程')),
    branch('装饰装修', leaf('幕墙工程'), leaf('抹灰工程')),
  ),
  branch('安装工程', leaf('给排水'), leaf('暖通空调'), leaf('电气')),
  leaf('咨询服务'),
];

/** Loads the children of a tree node. The first five nodes of a level always have children. "第3项" fails to load. */
async function loadLevel(node?: CascaderNode): Promise<CascaderNode[]> {
  // Long enough for the loading state to be seen. The failure below also comes after this delay.
  await new Promise(done => setTimeout(done, 600));
  if (node?.label.endsWith('第3项')) throw new Error('offline');
  // Keys grow into paths: the second root node is "/2" and its first child "/2/1". A thousand
  // nodes per level test long lists. The third has `hasChild` set but fails when opened, while
  // 第13项 doesn't match the check above and is just a leaf.
  return Array.from({ length: 1000 }, (_, index) => ({
    key: `${node?.key ?? ''}/${index + 1}`,
    label: `${node ? '子类' : '品类'}${node?.key ?? ''} 第${index + 1}项`,
    hasChild: index < 5,
  }));
}

export function Page() {
  return (
    <Samples>
      <Sample name="Whole tree, with a chosen node" style={styles.tree}>
        <Cascader dataSource={trades} selectedKey="钢筋工程" placeholder="请选择" chevron />
      </Sample>
      <Sample name="Placeholder first" style={styles.tree}>
        <Cascader dataSource={trades} placeholder="全部" spaceDataLocation={SpaceDataLocation.start} />
      </Sample>
      <Sample name="CascaderModal">
        <CascadeButton name="整棵树" dataSource={trades} />
        <CascadeButton name="逐级加载" onLoadData={loadLevel} />
      </Sample>
    </Samples>
  );
}

type CascadeButtonProps = { name: string; dataSource?: CascaderNode[]; onLoadData?: typeof loadLevel };

/**
 * `tree` holds whichever of `dataSource` and `onLoadData` the caller gave.
 */
function CascadeButton({ name, ...tree }: CascadeButtonProps) {
  const [visible, setVisible] = useState(false);

  return (
    <>
      <SampleButton name={name} onPress={() => setVisible(true)} />
      <CascaderModal
        {...tree}
        visible={visible}
        title="请选择品类"
        placeholder="请选择"
        chevron
        onRequestClose={(_node, path) => {
          // Closes the dialog in either case, but reports a path only if there is one, such as
          // 建筑工程 / 土建施工 / 模板工程.
          setVisible(false);
          if (path) Toast.info(path.map(({ label }) => label).join(' / '));
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  tree: { height: 240, paddingTop: 16 },
});
