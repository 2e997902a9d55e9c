import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { ElementStatus } from '../element';

type PickerFieldProps = {
  /** Label of the selected value. Empty if nothing is selected. */
  text: string;
  placeholder: string;
  status: ElementStatus;
  /** Whether the field is beside its label instead of below it. */
  isBeside: boolean;
  onPress: () => void;
  /** Shown instead of `text`. */
  children?: ReactNode;
};

/** Form field that opens a picker when pressed. */
export function PickerField({ text, placeholder, status, isBeside, onPress, children }: PickerFieldProps) {
  const isNormal = status === 'normal';
  const color = text ? Palette.Text.Primary : Palette.Text.Subordinate;

  const arrow = <Icon name="icnavigation_arrow_right" size={16} color={Palette.Text.Subordinate} />;
  // Custom children may contain buttons, so the arrow becomes a separate button for opening the picker.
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
