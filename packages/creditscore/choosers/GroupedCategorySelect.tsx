/*
 * Shows a strip of buttons for the top-level categories above a list with one section for each of
 * them. The parent component owns the open index and the selection, while refs here hold only the
 * list and the scroll offsets. A section reports its complete new selection, which is then stored
 * in a copy of nodeMap under the code of its top-level category. The two accessors keep the
 * component independent of the node type.
 */
import { FilterOptionButton } from '@pelloq/choosers/filter-pages';
import { CheckBox } from '@pelloq/ui-kit/checkbox';
import { listBoxRoleProps } from '@pelloq/ui-kit/list-box';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';

/** Value that the parent component owns, with its setter. */
export type ControlledValue<Value> = [value: Value, change: (value: Value) => void];

type CategorySectionsProps<Node> = {
  /** Top-level categories. */
  categories: Node[];
  getChildren: (category: Node) => Node[];
  /**
   * The code serves as React key, as key of nodeMap and for comparing nodes, so it must be unique
   * among siblings, and the same category must always yield the same code.
   */
  describe: (category: Node) => { code: string; name: string };
  indexValue: ControlledValue<number>;
  nodeValue: ControlledValue<Record<string, Node[]>>;
};

/**
 * Multi-select list of second-level categories, grouped by top-level category. Buttons at the top scroll to a group.
 */
export function GroupedCategorySelect<Node>({
  categories,
  getChildren,
  describe,
  indexValue: [openIndex, setOpenIndex],
  nodeValue: [nodeMap, setNodeMap],
}: CategorySectionsProps<Node>) {
  const list = useRef<ScrollView>(null);
  // Top edge of each section by index. A ref is enough, because the offsets are read only on a tap
  // and need no new render.
  const sectionOffsets = useRef<number[]>([]);
  const getCode = (node: Node) => describe(node).code;

  // Marks the button and scrolls to its section. Only a tap sets the index, so scrolling the list
  // by hand leaves the marked button as it is.
  function jumpTo(index: number) {
    setOpenIndex(index);
    list.current?.scrollTo({ y: sectionOffsets.current[index], animated: true });
  }

  return (
    <View style={styles.page}>
      <ScrollView
        horizontal
        {...listBoxRoleProps}
        aria-label="品类"
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.tops}
      >
        {categories.map((category, index) => (
          <FilterOptionButton
            key={getCode(category)}
            title={describe(category).name}
            selected={index === openIndex}
            onPress={() => jumpTo(index)}
          />
        ))}
      </ScrollView>
      <ScrollView ref={list} showsVerticalScrollIndicator={false} contentContainerStyle={styles.sections}>
        {categories.map((category, index) => {
          const { code, name } = describe(category);
          return (
            <View
              key={code}
              onLayout={({ nativeEvent }) => {
                // The offset is relative to the scrolled content and can be passed to scrollTo
                // directly: if the first section is 120 high, the second starts at 120. It is
                // updated when a section above changes its height.
                sectionOffsets.current[index] = nativeEvent.layout.y;
              }}
            >
              <Section
                name={name}
                options={getChildren(category)}
                describe={describe}
                chosen={nodeMap[code]}
                onChange={chosen => setNodeMap({ ...nodeMap, [code]: chosen })}
              />
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
}

type SectionProps<Node> = Pick<CategorySectionsProps<Node>, 'describe'> & {
  name: string;
  options: Node[];
  /** Selected categories of this section. Undefined until the user has selected any. */
  chosen?: Node[];
  /**
   * Receives the whole new selection of the section, not just the difference.
   */
  onChange: (chosen: Node[]) => void;
};

function Section<Node>({ name, options, describe, chosen, onChange }: SectionProps<Node>) {
  // Compares only the counts, so `chosen` must hold nothing but options of this section, each at
  // most once. With three options, two chosen ones leave the box unchecked, and the next tap on it
  // selects all three.
  const isAllSelected = chosen?.length === options.length;
  // Compares codes rather than objects, because the selection may hold nodes from an earlier load.
  // It returns a new array and leaves the parent's one unchanged.
  const withoutCode = (code: string) => (chosen ?? []).filter(node => describe(node).code !== code);

  return (
    <>
      <View style={styles.header}>
        <Text style={styles.name}>{name}</Text>
        <CheckBox
          size={20}
          checked={isAllSelected}
          label={isAllSelected ? '全不选' : '全选'}
          labelStyle={styles.all}
          iconCheckedColor={Colors.PrimaryColor}
          onChange={() => onChange(isAllSelected ? [] : options)}
        />
      </View>
      <View {...listBoxRoleProps} aria-label={name} style={styles.options}>
        {options.map(option => {
          const { code, name: title } = describe(option);
          // A tap removes a chosen option or appends a new one, so single taps keep the order of
          // selection, while select-all takes the order of the options.
          const isChosen = chosen?.some(node => describe(node).code === code) ?? false;
          return (
            <FilterOptionButton
              key={code}
              title={title}
              selected={isChosen}
              onPress={() => onChange(isChosen ? withoutCode(code) : [...(chosen ?? []), option])}
            />
          );
        })}
      </View>
    </>
  );
}

/**
 * The strip neither grows nor shrinks, so it keeps the height of its buttons and leaves the rest
 * of the page to the sections.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  strip: { flexGrow: 0, flexShrink: 0 },
  tops: { padding: 10 },
  sections: { paddingHorizontal: 10, paddingBottom: 24 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 5,
    paddingTop: 16,
    paddingBottom: 8,
  },
  name: { fontSize: 14, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  all: { marginLeft: 6, fontSize: 13, color: Colors.PrimaryFontColor },
  options: { flexDirection: 'row', flexWrap: 'wrap' },
});
