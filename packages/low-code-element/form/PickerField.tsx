import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { ElementStatus } from '../element';

type PickerFieldProps = {
  /** What is chosen; empty for nothing yet. */
  text: string;
  placeholder: string;
  status: ElementStatus;
  /** Stands beside its label rather than below it. */
  isBeside: boolean;
  onPress: () => void;
  /** Stands in the place of the text. */
  children?: ReactNode;
};

/** A field whose value comes from a picker that a press opens. */
export function PickerField({ text, placeholder, status, isBeside, onPress, children }: PickerFieldProps) {
  const isNormal = status === 'normal';
  const color = text ? Palette.Text.Primary : Palette.Text.Subordinate;

  const arrow = <Icon name="icnavigation_arrow_right" size={16} color={Palette.Text.Subordinate} />;
  // What stands in the place of the text may hold buttons of its own: the arrow is one beside them.
  const opener = children ? (
    <Touchable aria-label={placeholder} onPress={onPress}>
      {arrow}
    </Touchable>
  ) : (
    arrow
  );

  return (
    <Touchable
      accessible={!children}
      disabled={!isNormal}
      hitSlop={{ top: 8, bottom: 8 }}
      onPress={onPress}
      style={styles.field}
    >
      {children || (
        <Text
          style={[styles.text, isBeside && styles.right, { color: status === 'disabled' ? Palette.Text.Tip : color }]}
        >
          {text || placeholder}
        </Text>
      )}
      {isNormal && opener}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 28 },
  text: { flex: 1, fontSize: 16 },
  right: { textAlign: 'right' },
});
