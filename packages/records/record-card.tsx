import { Colors, DivideBorderStyles } from '@pelloq/look';
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export type RecordRow = [label: string, value?: string | number | null, behind?: ReactNode];

type RecordCardProps = {
  /** Null for a record whose name stands in one of its rows. */
  title: string | null | undefined;
  titleLines?: number;
  /** At the right of the title. */
  tag?: ReactNode;
  /** Those that are false are left out. */
  rows: (RecordRow | false)[];
  /** As many as they need without it. */
  valueLines?: number;
  /** Stands for a missing title or value. */
  empty?: string;
  /** Runs wherever the card is pressed, except on what `children` do with a press themselves. */
  onPress?: () => void;
  /** Side by side below the rows, from the right. */
  children?: ReactNode;
};

/** A record in a list. */
export function RecordCard({
  title,
  titleLines = 2,
  tag,
  rows,
  valueLines,
  empty = '-',
  onPress,
  children,
}: RecordCardProps) {
  const shown = rows.filter(row => row !== false);
  // Values stand below each other. A label of more characters pushes its own value alone.
  const column = Math.min(Math.max(...shown.map(([label]) => label.length)), 7) * rowSize;
  // No button may hold another: beside those of the rows, the heading stands for the record.
  const hasButtons = shown.some(([, , behind]) => behind);
  const heading = title !== null && (
    <View style={styles.heading}>
      <Text numberOfLines={titleLines} style={styles.title}>
        {title || empty}
      </Text>
      <View style={styles.tag}>{tag}</View>
    </View>
  );
  const summary = (
    <>
      {onPress && hasButtons ? <Touchable onPress={onPress}>{heading}</Touchable> : heading}
      {shown.map(([label, value, behind]) => (
        <View key={label} style={styles.row}>
          <Text style={[styles.label, { minWidth: column }]}>{label}</Text>
          <Text numberOfLines={valueLines} style={[styles.value, !behind && styles.fill]}>
            {value === undefined || value === null || value === '' ? empty : value}
          </Text>
          {behind}
        </View>
      ))}
    </>
  );
  const footer = children ? <View style={styles.footer}>{children}</View> : null;

  if (!onPress) {
    return (
      <View style={styles.card}>
        <View style={styles.summary}>{summary}</View>
        {footer}
      </View>
    );
  }
  return (
    // A screen reader finds what is inside of it: the record as one button, and those below it.
    <Touchable accessible={false} pressedStyle={null} onPress={onPress} style={[styles.card, styles.pressable]}>
      <Touchable
        accessible={!hasButtons}
        role={hasButtons ? 'group' : 'button'}
        onPress={onPress}
        style={styles.summary}
      >
        {summary}
      </Touchable>
      {footer}
    </Touchable>
  );
}

/** Stands around a button of a card that can be disabled: a press on that one would open the record. */
export const CardAction = ({ children }: { children: ReactNode }) => (
  <Touchable accessible={false} pressedStyle={null} style={styles.action}>
    {children}
  </Touchable>
);

/** The foot of a card that leads to the whole record. */
export const CardLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={[cardFoot, styles.link]}>
    <Text style={styles.linkText}>{title}</Text>
    <Icon name="icnavigation_arrow_right" size={12} color={Colors.PlaceholderTextColor} />
  </Touchable>
);

const rowSize = 13;
const padding = 14;

// Without a least width of nothing, a browser makes a text as wide as its longest word.
const styles = StyleSheet.create({
  card: { flexGrow: 1, flexShrink: 1, minWidth: 0, padding, borderRadius: 8, backgroundColor: Colors.White },
  // A mouse that drags the page would mark texts instead.
  pressable: { userSelect: 'none' } as object,
  summary: { gap: 7 },
  heading: { flexDirection: 'row', gap: 8, marginBottom: 2 },
  title: {
    flexShrink: 1,
    minWidth: 0,
    fontSize: 15,
    lineHeight: 22,
    fontWeight: 'bold',
    color: Colors.PrimaryFontColor,
  },
  tag: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4, height: 22 },
  row: { flexDirection: 'row', gap: 10 },
  label: { fontSize: rowSize, lineHeight: 19, color: Colors.PlaceholderTextColor },
  value: { flexShrink: 1, minWidth: 0, fontSize: rowSize, lineHeight: 19, color: Colors.PrimaryFontColor },
  fill: { flex: 1 },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    marginTop: 10,
  },
  action: { flexShrink: 1 },
  // A phone gives no heed to the margin of what its row centres.
  foot: { alignSelf: 'flex-start', width: '100%', marginBottom: -padding },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
  },
  linkText: { fontSize: rowSize, color: Colors.PrimaryFontColor },
});

/** The look of what ends a card: below a line of its own, all across the card and down to its edge. */
export const cardFoot = [DivideBorderStyles.top, styles.foot];
