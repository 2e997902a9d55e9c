/*
 * Renders the content of a bottom sheet, with the close button placed over its top right corner.
 * The sheet doesn't hide itself: a press on the button just calls `onClose`, and the parent has to
 * react.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, type IconProps } from './icon';
import { Text } from './text';
import { Palette } from './theme';
import { Touchable } from './touchable';

/**
 * Applies to the top corners only, as the bottom ones meet the edge of the screen.
 */
export const sheetCornerRadius = 20;

export type TitledSheetProps = {
  title?: string;
  hiddenClose?: boolean;
  /** Icon of the close button. Defaults to a cross. */
  closeIcon?: IconProps;
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Content of a bottom sheet with a title and a close button. */
export function TitledSheet({ title, hiddenClose = false, closeIcon, onClose, style, children }: TitledSheetProps) {
  // The button follows the children, so it is drawn above them where they overlap. `closeIcon` is
  // spread last, so each field it sets replaces the default name, size or color.
  return (
    <View style={[styles.sheet, style]}>
      <Text style={styles.title}>{title}</Text>
      {children}
      {!hiddenClose && (
        <Touchable aria-label="关闭" hitSlop={15} style={styles.close} onPress={() => onClose?.()}>
          <Icon name="iccancel" size={14} color={Palette.Text.Subordinate} {...closeIcon} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * Without the hidden overflow, children with a background would cover the rounded corners.
 */
const styles = StyleSheet.create({
  sheet: {
    overflow: 'hidden',
    borderTopLeftRadius: sheetCornerRadius,
    borderTopRightRadius: sheetCornerRadius,
    backgroundColor: Palette.Theme.White,
  },
  title: { paddingVertical: 20, fontSize: 17, fontWeight: '500', textAlign: 'center', color: Palette.Text.Primary },
  close: { position: 'absolute', top: 25, right: 20 },
});
