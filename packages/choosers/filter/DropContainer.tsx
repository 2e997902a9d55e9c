/*
 * Puts its children on a white panel with rounded lower corners inside a DropDownPanel that is
 * constantly visible, so to close it the parent must stop rendering it when onPress is called.
 */
import { Colors } from '@pelloq/look';
import { DropDownPanel } from '@pelloq/records/drop-down-panel';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export type DropContainerProps = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Called when the user presses outside the panel. */
  onPress: () => void;
};

export function DropContainer({ children, style, onPress }: DropContainerProps) {
  return (
    <DropDownPanel isVisible hide={onPress} render={() => <View style={[styles.panel, style]}>{children}</View>} />
  );
}

const styles = StyleSheet.create({
  panel: { paddingBottom: 10, borderBottomLeftRadius: 10, borderBottomRightRadius: 10, backgroundColor: Colors.White },
});
