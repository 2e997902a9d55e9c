/*
 * Provides a modal that walks down a tree of options. `show` stores the options and makes the
 * modal visible, and the caller must place the result of `renderModal` in its own output for
 * anything to appear. Inside, a path of opened options decides which level is listed, and a
 * separate list holds the ticked options. Confirming closes the modal and hands the selection to
 * `onSelect`.
 */
import { CheckBox } from '@pelloq/ui-kit/checkbox';
import { Icon } from '@pelloq/ui-kit/icon';
import { Modal } from '@pelloq/ui-kit/modal';
import { Breadcrumbs } from '@pelloq/ui-kit/multi-select-tree';
import { listScrollComponentProps } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { CascadeOption } from './options';

type PickerOptions = {
  data: CascadeOption[];
  onSelect: (chosen: CascadeOption[]) => void;
  multiple?: boolean;
  /** Allows selecting options that have child options. */
  canSelectNonLeaf?: boolean;
  /** Options that are selected when the modal opens. */
  chosen?: CascadeOption[];
};

/** Modal for selecting options from a tree, one level at a time. */
export function useCascadePickerModal() {
  const { height } = useWindowDimensions();
  // Stays undefined until the first `show`, so no levels are rendered before then. `close` leaves
  // it set and only changes `visible`.
  const [options, setOptions] = useState<PickerOptions>();
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);

  return {
    show(next: PickerOptions) {
      setOptions(next);
      setVisible(true);
    },
    close,
    renderModal: () => (
      <Modal aria-label="请选择" visible={visible} height={height * 0.8} onRequestClose={close}>
        {options && <Levels {...options} onClose={close} />}
      </Modal>
    ),
  };
}

function Levels({
  data,
  onSelect,
  multiple,
  canSelectNonLeaf,
  chosen = [],
  onClose,
}: PickerOptions & { onClose: () => void }) {
  // The root is a made-up option that wraps `data`, so the top level is listed like any other: as
  // the children of the last option in the path. Opening A and then B gives ROOT, A, B and lists
  // the children of B.
  const [path, setPath] = useState<CascadeOption[]>([{ label: 'ROOT', value: 'ROOT', children: data }]);
  // `chosen` is only the initial state. Ticks stay local until they are confirmed, so closing the
  // modal without confirming never calls `onSelect`.
  const [ticked, setTicked] = useState(chosen);
  const isTicked = ({ value }: CascadeOption) => ticked.some(option => option.value === value);

  function confirm(options: CascadeOption[]) {
    onClose();
    onSelect(options);
  }

  const open = (option: CascadeOption) => setPath([...path, option]);
  // New ticks go to the end, so `onSelect` receives options in the order they were ticked.
  // Unticking removes every entry with that value.
  const toggle = (option: CascadeOption) =>
    setTicked(isTicked(option) ? ticked.filter(({ value }) => value !== option.value) : [...ticked, option]);

  // With `multiple`, a press only ticks, and going deeper takes the arrow button or, for going
  // back, the breadcrumbs. Otherwise a press on a selectable option confirms it at once, and a
  // press on any other option opens its children. An empty `children` list counts as having none.
  function press(option: CascadeOption) {
    if (multiple) toggle(option);
    else if (canSelectNonLeaf || !option.children?.length) confirm([option]);
    else open(option);
  }

  return (
    <>
      {multiple && (
        <Touchable hitSlop={8} onPress={() => confirm(ticked)} style={styles.confirm}>
          <Text style={styles.confirmText}>确定</Text>
        </Touchable>
      )}
      <Breadcrumbs
        data={path}
        renderItem={({ label }) => label}
        onItemPress={(_, index) => setPath(path.slice(0, index + 1))}
      />
      <FlatList
        {...listScrollComponentProps}
        key={path.length}
        data={path.at(-1)?.children}
        extraData={ticked}
        // Uses the index as the key, since several options may have the same value.
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => (
          <View style={styles.row}>
            {multiple && <CheckBox aria-label={item.label} checked={isTicked(item)} onChange={() => toggle(item)} />}
            <Touchable onPress={() => press(item)} style={styles.option}>
              <Text style={styles.label}>{item.label}</Text>
            </Touchable>
            {item.children && (
              <Touchable aria-label={`展开${item.label}`} hitSlop={14} onPress={() => open(item)}>
                <Icon name="icnavigation_arrow_right" size={16} color={Palette.Text.Subordinate} />
              </Touchable>
            )}
          </View>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  confirm: { alignSelf: 'flex-end', paddingHorizontal: 16, paddingTop: 16 },
  confirmText: { fontSize: 16, color: Palette.Text.Link },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 52,
    marginHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Palette.Ribs.Divider,
  },
  option: { flex: 1, paddingVertical: 14 },
  label: { fontSize: 16, color: Palette.Text.Primary },
});
