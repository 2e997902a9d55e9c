/*
 * Provides the building blocks of a record in a list: the card itself, rows with a title and a
 * value, and small outlined buttons. The caller composes them as children and supplies all data
 * and actions, since none of them keeps state.
 */
import { TitleValueRow } from '@pelloq/business/title-value-row';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '.';

/** A record in a list. */
export const RecordCard = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.card, style]}>{children}</View>
);

type AssessInfoRowProps = {
  title: string;
  /**
   * "--" is passed along as the text for an empty value.
   */
  value?: string | number;
  /** Stands behind the value. */
  info?: ReactNode;
};

/**
 * `info` changes the layout of the value, not only what follows it. The check is against
 * undefined, so passing null still applies the `followed` style although nothing is rendered.
 */
export const AssessInfoRow = ({ title, value, info }: AssessInfoRowProps) => (
  <View style={styles.row}>
    <TitleValueRow
      empty="--"
      title={title}
      value={value}
      style={styles.texts}
      titleStyle={styles.title}
      valueStyle={[styles.value, info !== undefined && styles.followed]}
    />
    {info}
  </View>
);

type CardButtonProps = { title: string; onPress: () => void };

/** Something to do with the record. */
export const CardButton = ({ title, onPress }: CardButtonProps) => (
  <Touchable hitSlop={{ top: 8, bottom: 8 }} onPress={onPress} style={styles.button}>
    <Text style={styles.buttonText}>{title}</Text>
  </Touchable>
);

/**
 * Titles have a fixed width of 60 so that the values of successive rows line up. `followed` stops
 * the value from growing, which keeps `info` right behind the text instead of at the far end of
 * the row.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 15, marginTop: 12, padding: 14, borderRadius: 8, backgroundColor: Colors.White },
  row: { flexDirection: 'row', alignItems: 'flex-start', flexShrink: 1, gap: 6, marginTop: 8 },
  texts: { flexShrink: 1, minWidth: 0 },
  title: { width: 60, marginRight: 12, lineHeight: 20, color: Colors.PlaceholderTextColor },
  value: { lineHeight: 20, color: Colors.PrimaryFontColor },
  followed: { flexGrow: 0, flexShrink: 1, flexBasis: 'auto' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    // Five of them fit a small phone only when they give way.
    flexShrink: 1,
    width: 80,
    height: 30,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: Colors.PrimaryColor,
  },
  buttonText: { fontSize: 13, color: Colors.PrimaryColor },
});
