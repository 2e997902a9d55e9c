/*
 * Renders one row of a tree level with two separate touch areas: the label with its checkbox
 * toggles the node, and a button beside it opens the children. The row holds no state, so a press
 * only shows once the parent passes changed props.
 */
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { CheckboxIcon } from '../checkbox/CheckboxIcon';
import { Icon } from '../icon';
import { Text } from '../text';
import { multiSelectLightTheme, useComponentColors } from '../theme';
import { Touchable } from '../touchable';
import type { Group } from './Group';

type TreeRowProps<Value> = {
  node: Group<Value>;
  label: string;
  checked: boolean;
  /** Number of checked children. */
  checkedChildren: number;
  /**
   * Gets the wanted state: a press while `checked` is false passes true. Like `onOpen`, it should
   * keep its identity between renders, since `memo` compares props by reference.
   */
  onChange: (node: Group<Value>, checked: boolean) => void;
  /** Icon name or element of the button that opens the children. */
  rightIcon?: ReactNode;
  /** Called when the button is pressed that opens the node's children. */
  onOpen: (node: Group<Value>) => void;
  labelStyle?: StyleProp<TextStyle>;
};

/** Memoized, because each press re-renders the list, and a level may contain a thousand nodes. */
export const TreeRow = memo(PlainTreeRow) as typeof PlainTreeRow;

/**
 * Has to stay a function declaration, because `TreeRow` above uses it before this line is reached.
 */
function PlainTreeRow<Value>({
  node,
  label,
  checked,
  checkedChildren,
  onChange,
  rightIcon,
  onOpen,
  labelStyle,
}: TreeRowProps<Value>) {
  const colors = useComponentColors('MultiSelectTree');

  // The button needs both children and `rightIcon`. With an empty `children` array, `&&` alone
  // would leave the number 0 outside a `Text`, which React Native rejects, hence the ternary. An
  // icon name gets padding here, while an element has to bring its own.
  return (
    <View style={styles.row}>
      <Touchable role="checkbox" aria-checked={checked} onPress={() => onChange(node, !checked)} style={styles.choice}>
        <View style={styles.box}>
          <CheckboxIcon size={24} checked={checked} />
        </View>
        <View style={[styles.labelArea, { backgroundColor: colors.textContainerBgColor }]}>
          <Text style={[styles.label, { color: colors.labelColor }, labelStyle]}>{label}</Text>
          {checkedChildren > 0 && (
            <View style={[styles.tag, !rightIcon && styles.lastTag, { backgroundColor: colors.labelContainerBgColor }]}>
              <Text style={[styles.tagText, { color: colors.labelTagColor }]}>{`已选${checkedChildren}项`}</Text>
            </View>
          )}
        </View>
      </Touchable>
      {node.children?.length && rightIcon ? (
        <Touchable aria-label={`展开${label}`} onPress={() => onOpen(node)}>
          {typeof rightIcon === 'string' ? (
            <View style={styles.icon}>
              <Icon name={rightIcon} size={23} color={multiSelectLightTheme.rightIconColor} />
            </View>
          ) : (
            rightIcon
          )}
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * The checkbox sets the minimum height: 24 plus two margins of 13 gives 50, just above the icon's
 * 23 + 26 = 49.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: 24 },
  box: { marginVertical: 13, marginRight: 8 },
  labelArea: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1, fontSize: 15 },
  tag: { marginLeft: 10, paddingHorizontal: 10, paddingVertical: 2, borderRadius: 2 },
  lastTag: { marginRight: 15 },
  tagText: { fontSize: 12, textAlign: 'center' },
  icon: { padding: 13, marginRight: 15 },
});
