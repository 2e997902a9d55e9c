/*
 * Provides the simple layout elements that group other elements: plain and wrapping boxes, a grid
 * row, a titled block and a link. They render their `children` unchanged and differ in the views
 * and styles around them.
 */
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { Children } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ElementProps, toDisplayText } from '../element';
import { type TitleStyles, titleStyle } from '../form/FormItem';
import { useOpenUrl } from '../useOpenUrl';

/**
 * Without `wrap`, the children take part directly in the parent's layout, and `style` isn't
 * applied.
 */
export function Div({ nodeData, style, children }: ElementProps) {
  return nodeData?.props?.wrap ? <View style={style}>{children}</View> : children;
}

export function Rectangle({ style, children }: ElementProps) {
  return <View style={[styles.wrappingRow, styles.centred, style]}>{children}</View>;
}

/** Row of a twelve-column grid. `col` sets the number of grid columns for each child, such as "8:4". */
export function Container({ col, children }: ElementProps & { col?: string }) {
  // "8:4" becomes [8, 4], which gives widths of about 66.7% and 33.3%. A missing, zero or
  // unreadable span counts as 12, so that child fills a whole row, and children beyond twelve
  // columns wrap.
  const spans = toDisplayText(col)
    .split(':')
    .map(span => Number.parseInt(span, 10));
  return (
    <View style={styles.wrappingRow}>
      {Children.map(children, (child, index) => (
        <View style={{ width: `${(spans[index] || 12) * 8.333333333333334}%` }}>{child}</View>
      ))}
    </View>
  );
}

export function NameContainer({ name, style, children, ...title }: ElementProps & TitleStyles & { name?: unknown }) {
  return (
    <View style={[styles.full, style]}>
      <Text style={[styles.name, titleStyle(title)]}>{toDisplayText(name)}</Text>
      {children}
    </View>
  );
}

/**
 * The inner view takes no touches, so a press on a nested button or input reaches the link
 * instead.
 */
export function LinkBlock({ jumpUrl, children }: ElementProps & { jumpUrl?: string }) {
  const openUrl = useOpenUrl();
  return (
    <Touchable role="link" onPress={() => openUrl(jumpUrl)}>
      <View style={styles.untouched}>{children}</View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  full: { width: '100%' },
  wrappingRow: { width: '100%', flexDirection: 'row', flexWrap: 'wrap' },
  centred: { alignItems: 'center' },
  name: { marginBottom: 8 },
  untouched: { pointerEvents: 'none' },
});
