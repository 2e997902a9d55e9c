import { Colors, DivideBorderStyles } from '@pelloq/look';
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Row of a card: a label, a value and an optional element after the value, such as a button. */
export type RecordRow = [label: string, value?: string | number | null, action?: ReactNode];

type RecordCardProps = {
  /** Null to omit the heading, if one of the rows already contains the record's name. */
  title: string | null | undefined;
  titleLines?: number;
  /** Rendered to the right of the title. */
  tag?: ReactNode;
  /** Rows of the card. Entries that are false are omitted. */
  rows: (RecordRow | false)[];
  /** Maximum number of lines of a value. Unlimited by default. */
  valueLines?: number;
  /** Text to display if the title or a value is missing. */
  empty?: string;
  /** Called when the card is pressed, except on a button. */
  onPress?: () => void;
  /** Right-aligned buttons at the bottom of the card. */
  children?: ReactNode;
};

/** Card that shows a record in a list. */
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
  // Gives all labels the width of the longest one, up to seven characters, so that the values are aligned.
  const labelWidth = Math.min(Math.max(...shown.map(([label]) => label.length)), 7) * rowSize;
  // Buttons can't be nested. If rows contain buttons, only the card's heading is a button that opens the record.
  const hasButtons = shown.some(([, , action]) => action);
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
      {shown.map(([label, value, action]) => (
        <View key={label} style={styles.row}>
          <Text style={[styles.label, { minWidth: labelWidth }]}>{label}</Text>
          <Text numberOfLines={valueLines} style={[styles.value, !action && styles.fill]}>
            {value === undefined || value === null || value === '' ? empty : value}
          </Text>
          {action}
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
    // The card itself is hidden from screen readers, so that they find the buttons inside: the one that opens the
    // record and those below it.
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

/** Wraps a button in a card. Without this wrapper, pressing the button while it is disabled opens the record. */
export const CardAction = ({ children }: { children: ReactNode }) => (
  <Touchable accessible={false} pressedStyle={null} style={styles.action}>
    {children}
  </Touchable>
);

/** Link at the bottom of a card that opens the whole record. */
export const CardLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={[cardFooterStyle, styles.link]}>
    <Text style={styles.linkText}>{title}</Text>
    <Icon name="icnavigation_arrow_right" size={12} color={Colors.PlaceholderTextColor} />
  </Touchable>
);

const rowSize = 13;
const padding = 14;

// Without `minWidth: 0`, browsers make a text at least as wide as its longest word, which may not fit into the card.
const styles = StyleSheet.create({
  card: { flexGrow: 1, flexShrink: 1, minWidth: 0, padding, borderRadius: 8, backgroundColor: Colors.White },
  // Prevents text from being selected when the page is dragged with a mouse.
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
  // Not centred, because phones ignore the negative margin of centred children.
  foot: { alignSelf: 'flex-start', width: '100%', marginBottom: -padding },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
  },
  linkText: { fontSize: rowSize, color: Colors.PrimaryFontColor },
});

/** Style of a footer that fills the bottom of a card, below a dividing line. */
export const cardFooterStyle = [DivideBorderStyles.top, styles.foot];
