/*
 * Draws a path as a strip that scrolls sideways, where every crumb but the last is coloured and
 * leads back to its level. It keeps no path of its own: `onItemPress` reports a crumb with its
 * index, and the strip changes only when the caller passes new `data`. Whenever the content
 * changes its width, the strip scrolls to the end, so that the deepest crumb is in view.
 */
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Fragment, type ReactNode, useRef } from 'react';
import { Pressable, ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

export type BreadcrumbsProps<Crumb> = {
  data: readonly Crumb[];
  textExtractor: (crumb: Crumb) => string;
  /** The last crumb can't be pressed. */
  onItemPress: (crumb: Crumb, index: number) => void;
  /** Stands after every crumb but the last. */
  dividerIcon?: ReactNode;
  /**
   * Colour of the crumbs that can be pressed, not of the last one.
   */
  selectedColor?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied after `selectedColor`, so a colour set here wins for all crumbs.
   */
  itemLabelStyle?: StyleProp<TextStyle>;
};

/** The way down to the level that is shown. */
export function Breadcrumbs<Crumb>({
  data,
  textExtractor,
  onItemPress,
  dividerIcon = <Text style={styles.divider}> / </Text>,
  selectedColor = '#027ECC',
  style,
  itemLabelStyle,
}: BreadcrumbsProps<Crumb>) {
  const scroll = useRef<ScrollView>(null);
  // Is -1 for empty `data`, in which case the strip stays blank.
  const last = data.length - 1;

  return (
    <View style={[styles.strip, style]}>
      <ScrollView
        ref={scroll}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.content}
        onContentSizeChange={() => scroll.current?.scrollToEnd({ animated: true })}
      >
        {data.map((crumb, index) => (
          <Fragment key={index}>
            <Pressable role="link" disabled={index === last} onPress={() => onItemPress(crumb, index)}>
              <Text style={[styles.label, index < last && { color: selectedColor }, itemLabelStyle]}>
                {textExtractor(crumb)}
              </Text>
            </Pressable>
            {index < last && dividerIcon}
          </Fragment>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: 50, backgroundColor: '#fff' },
  content: { alignItems: 'center', paddingHorizontal: 15 },
  label: { fontSize: 16, color: Palette.Text.Normal },
  divider: { fontSize: 16, color: Palette.Text.Tip },
});
