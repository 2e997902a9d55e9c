/*
 * Adapts the breadcrumbs of the UI kit: the kit component gets the press handler, while labels and
 * separators are drawn here. The caller turns a crumb into text with `textExtractor`, so crumbs
 * can be of any type.
 */
import { Colors } from '@pelloq/look';
import { Breadcrumbs as KitBreadcrumbs } from '@pelloq/ui-kit/multi-select-tree';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

export type BreadcrumbsProps<Crumb> = {
  data: readonly Crumb[];
  textExtractor: (crumb: Crumb) => string;
  /** Called when a breadcrumb is pressed. The last one is disabled. */
  onItemPress: (crumb: Crumb, index: number) => void;
  /** Separator between breadcrumbs. */
  dividerIcon?: ReactNode;
  /**
   * Color of the crumbs that lead back, not of the last one.
   */
  selectedColor?: string;
  style?: StyleProp<ViewStyle>;
  itemLabelStyle?: StyleProp<TextStyle>;
};

/** Breadcrumbs of the UI kit, in the colors that the selection trees use. */
export function Breadcrumbs<Crumb>({
  data,
  textExtractor,
  onItemPress,
  dividerIcon = <Text style={styles.divider}> / </Text>,
  selectedColor = Colors.PrimaryColor,
  style,
  itemLabelStyle,
}: BreadcrumbsProps<Crumb>) {
  // With three crumbs, indexes 0 and 1 get `selectedColor`, and index 2 keeps the normal text
  // color as the current level. `itemLabelStyle` comes last and can override both.
  return (
    <KitBreadcrumbs
      data={data}
      onItemPress={onItemPress}
      renderItem={(crumb, index) => (
        <Text style={[styles.label, index < data.length - 1 && { color: selectedColor }, itemLabelStyle]}>
          {textExtractor(crumb)}
        </Text>
      )}
      renderDivider={() => dividerIcon}
      style={[styles.strip, style]}
    />
  );
}

const styles = StyleSheet.create({
  strip: { backgroundColor: Colors.White },
  label: { fontSize: 16, color: Palette.Text.Normal },
  divider: { fontSize: 16, color: Palette.Text.Tip },
});
