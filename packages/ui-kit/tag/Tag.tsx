/*
 * Renders a title on one line with an optional icon after it, and leaves colors, spacing and font
 * size to the caller. Without a `title`, the text comes from the locale.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useLocaleConsumer } from '../locale';
import { Text, type TextProps } from '../text';

export type TagProps = Omit<TextProps, 'style'> & {
  title?: string;
  /** Icon after the title. */
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  testIDs?: { title?: string };
};

/** Unstyled tag on which all other tags are based. */
export function Tag({ title, icon, style, titleStyle, testIDs, ...textProps }: TagProps) {
  const { componentLocal } = useLocaleConsumer('Tag');

  // `??` only replaces a missing title, so an empty string stays empty. `textProps` come after
  // `testIDs`, so a `testID` among them wins.
  return (
    <View style={[styles.tag, style]}>
      <Text numberOfLines={1} testID={testIDs?.title} {...textProps} style={[styles.title, titleStyle]}>
        {(title ?? componentLocal.title).trim()}
      </Text>
      {icon}
    </View>
  );
}

/**
 * The title may shrink, so that a long one is truncated and leaves room for the icon.
 */
const styles = StyleSheet.create({
  tag: { flexDirection: 'row', maxWidth: '100%' },
  title: { flexShrink: 1 },
});
