import { Breadcrumbs, Group, MultiSelectTree, type MultiSelectTreeHandle } from '@pelloq/ui-kit/multi-select-tree';
import { Text } from '@pelloq/ui-kit/text';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SampleButton } from '../Sample';

export const title = 'MultiSelectTree, Breadcrumbs';

const units = ['总公司', '分公司', '项目部', '施工队'];

function grow(parent: Group<string>, count: number) {
  parent.children = Array.from({ length: count }, (_, index) => {
    const place = `${parent.id ? `${parent.id}.` : ''}${index + 1}`;
    const child = new Group(`${units[parent.level]} ${place}`, parent.level + 1);
    child.id = place;
    child.pid = parent.id;
    if (child.level < units.length) grow(child, 2);
    return child;
  });
  return parent;
}

const root = grow(new Group('全部组织', 0), 1000);

export function Page() {
  const tree = useRef<MultiSelectTreeHandle>(null);
  const [report, setReport] = useState('');
  const [path, setPath] = useState(['滨江建工', '滨江建工集团有限公司', '华中分公司', '光谷科技大厦项目部']);

  return (
    <View style={styles.fill}>
      <Breadcrumbs
        data={path}
        renderItem={name => name}
        onItemPress={(_, index) => setPath(path.slice(0, index + 1))}
        style={styles.path}
      />
      <MultiSelectTree
        data={root.children ?? []}
        inputPath={[root]}
        selectedItems={root.children?.slice(1, 2)}
        textExtractor={name => name}
        rightIcon="icnavigation_arrow_right"
        onRef={tree}
        onSelectChange={(nodes, checked) =>
          setReport(`${checked ? '选中' : '取消'} ${nodes.length} 项：${nodes[0].value}`)
        }
      />
      <View style={styles.footer}>
        <Text style={styles.fill}>{report}</Text>
        <SampleButton name="全选" onPress={() => tree.current?.selectAll(true)} />
        <SampleButton name="清空" onPress={() => tree.current?.selectAll(false)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  path: { marginBottom: 12, backgroundColor: '#fff' },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
});
