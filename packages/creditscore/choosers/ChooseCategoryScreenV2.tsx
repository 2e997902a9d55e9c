/*
 * Lets the user check several categories in a tree and passes them to multiCallBack before going
 * back. The tree component reports each change to CategoryTree, whose marks decide the count, the
 * select-all box and the confirmed result. CategoryTree builds its nodes once, on mount, and so
 * relies on the categories being loaded by then.
 */
import { createTreeNodes, ExpandIcon, Group } from '@pelloq/choosers/select-tree';
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import { CheckBox } from '@pelloq/ui-kit/checkbox';
import { MultiSelectTree, type MultiSelectTreeHandle } from '@pelloq/ui-kit/multi-select-tree';
import { Query } from '@pelloq/ui-kit/query';
import { Text } from '@pelloq/ui-kit/text';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, CommonStyles } from '../look';
import { SingleBottomActionBtn } from '../look/bottom-buttons';
import type { CreditScreenProps } from '../routes';
import type { CategoryNode } from '../service/masterData';
import { useCategoryTree } from './useCategoryTree';

export function ChooseCategoryScreenV2({ navigation, route }: CreditScreenProps<'ChooseCategoryScreenV2'>) {
  const { multiCallBack, multiDefaultData, isNotPrams } = route.params;
  const { queryResult, categoryList } = useCategoryTree({ isNotPrams });

  return (
    <View style={CommonStyles.container}>
      <Query queryResult={queryResult}>
        <CategoryTree
          categories={categoryList}
          initialCategories={multiDefaultData}
          onConfirm={chosen => {
            multiCallBack?.(chosen);
            navigation.goBack();
          }}
        />
      </Query>
    </View>
  );
}

type Category = Group<CategoryNode>;

type CategoryTreeProps = {
  categories: CategoryNode[];
  initialCategories?: CategoryNode[];
  /**
   * Receives the checked categories in the order of the marks, not in tree order.
   */
  onConfirm: (chosen: CategoryNode[]) => void;
};

function CategoryTree({ categories, initialCategories = [], onConfirm }: CategoryTreeProps) {
  // Built only once, because the marks use the node objects themselves as keys. New nodes for the
  // same categories would not be found in the map.
  const [{ root, all, preselected }] = useState(() => buildTree(categories, initialCategories));
  // Checked state of each category, in the order in which the user selected them. Unchecked categories keep their
  // position in this order.
  const [marks, setMarks] = useState<ReadonlyMap<Category, boolean>>(() => setAllMarks(new Map(), preselected, true));
  // Nodes of the level on display, which the select-all box refers to. It follows the path that
  // the tree reports.
  const [level, setLevel] = useState(root.children ?? []);
  const tree = useRef<MultiSelectTreeHandle>(null);

  const chosen = [...marks.keys()].filter(node => marks.get(node));
  // The length check is needed because `every` is true for an empty level.
  const isAllSelected = level.length > 0 && level.every(node => marks.get(node));

  // Applies a change reported by the tree, which must contain at least one node. A checked parent
  // loses its mark as soon as one of its children is unchecked: if A, A1 and A2 are checked,
  // unchecking A1 leaves only A2. Checking the last child does not check the parent here. Only the
  // parent of the first node is looked at.
  function change(nodes: Category[], checked: boolean) {
    const changed = setAllMarks(marks, nodes, checked);
    const parent = all.find(({ id }) => id === nodes[0].pid);
    const isParentIncomplete = parent && !parent.children?.every(node => changed.get(node));
    setMarks(isParentIncomplete && changed.get(parent) ? setAllMarks(changed, [parent], false) : changed);
  }

  return (
    <>
      <MultiSelectTree
        data={root.children ?? []}
        inputPath={[root]}
        selectedItems={preselected}
        textExtractor={({ entity }) => entity.categoryName}
        rightIcon={
          <View style={styles.open}>
            <ExpandIcon color={Colors.PrimaryColor} />
          </View>
        }
        outputPath={(path, index) => setLevel(path[index].children ?? [])}
        onSelectChange={change}
        onRef={tree}
      />
      <BottomActionBar>
        <CheckBox label="全选" checked={isAllSelected} onChange={checked => tree.current?.selectAll(checked)} />
        <Text style={styles.count}>
          已选择：<Text style={styles.number}>{chosen.length}</Text>个品类
        </Text>
        <View style={styles.confirm}>
          <SingleBottomActionBtn
            title="确定"
            disabled={chosen.length === 0}
            onPress={() => onConfirm(chosen.map(({ value }) => value))}
          />
        </View>
      </BottomActionBar>
    </>
  );
}

/**
 * Wraps the categories in an artificial root, so that the top level can be treated like the
 * children of any other node. The ids contain the level, which keeps equal codes on different
 * levels apart.
 */
function buildTree(categories: CategoryNode[], initialCategories: CategoryNode[]) {
  const codes = new Set(initialCategories.map(({ entity }) => entity.categoryCode));
  const root: Category = new Group({ pId: '', value: '', entity: { categoryCode: '', categoryName: '全部品类' } }, 0);
  root.children = createTreeNodes(categories, {
    idOf: ({ entity }, level) => `${entity.categoryCode}_${level}`,
    childrenOf: ({ entity }) => entity.children,
  });
  // Covers the top categories and their direct children. Initial categories are matched by code,
  // since their objects may come from an earlier load.
  const all = root.children.flatMap(node => [node, ...(node.children ?? [])]);
  return { root, all, preselected: all.filter(({ value }) => codes.has(value.entity.categoryCode)) };
}

/**
 * Returns a new map, so that React notices the change. Known nodes keep their position and new
 * ones go to the end: setting A and C to true in a map of A (false) and B (true) gives the order
 * A, B, C.
 */
const setAllMarks = (marks: ReadonlyMap<Category, boolean>, nodes: Category[], checked: boolean) =>
  new Map([...marks, ...nodes.map(node => [node, checked] as const)]);

const styles = StyleSheet.create({
  open: { padding: 13, marginRight: 15 },
  count: { flex: 1, fontSize: 14, textAlign: 'right', color: Colors.PrimaryFontColor },
  number: { fontWeight: 'bold', color: Colors.DangerColor },
  confirm: { flexDirection: 'row', width: 96 },
});
