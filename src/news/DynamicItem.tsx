/*
 * Converts news records into row data and renders them as pressable rows. Callers pass a record
 * through `toNewsItemData` first, so the row gets a string id and a date that is already
 * formatted. The id is all that the detail screen receives, and it loads the rest itself.
 */
import { Colors, DivideBorderStyles } from '@pelloq/look';
import { formatServerDate } from '@pelloq/look/date';
import { TitleWithTags } from '@pelloq/look/title-with-tags';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StackActions, useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { DynamicRecord } from './dynamics';

export type DynamicItemData = {
  id: string;
  title: string;
  date: string;
  /** Category number, which determines the colour of the tag. */
  type: number;
  typeStr?: string;
};

/**
 * The caller supplies the category name because a `DynamicRecord` contains just the category's
 * number. If the name is unknown, the tag's text is undefined.
 */
export const toNewsItemData = (record: DynamicRecord, categoryName?: string): DynamicItemData => ({
  id: `${record.id}`,
  title: record.title,
  date: formatServerDate(record.publishTime, 'YYYY-MM-DD'),
  type: record.categoryId,
  typeStr: categoryName,
});

export function DynamicItem({ data, style }: { data: DynamicItemData; style?: StyleProp<ViewStyle> }) {
  // The row uses `push`, which adds a new detail screen even if one is already on the stack.
  const navigation = useNavigation();

  return (
    <Touchable
      onPress={() => navigation.dispatch(StackActions.push('DynamicDetailScreen', { id: data.id }))}
      style={[styles.item, DivideBorderStyles.bottom, style]}
    >
      <TitleWithTags title={data.title} tags={[{ text: data.typeStr, width: 66, ...tagColors[data.type] }]} />
      <Text style={styles.date}>{data.date}</Text>
    </Touchable>
  );
}

/**
 * Keyed by category number. For a number without an entry, such as 4, the lookup gives undefined,
 * and spreading that adds nothing, so the tag is passed without a colour.
 */
const tagColors: Record<number, { color: string; alpha?: number } | undefined> = {
  1: { color: Colors.AccentColor, alpha: 0.08 },
  2: { color: Colors.SuccessColor },
  3: { color: Colors.PrimaryColor },
};

const styles = StyleSheet.create({
  item: { paddingVertical: 13, backgroundColor: Colors.White },
  date: { marginTop: 5, fontSize: 12, color: Colors.PlaceholderTextColor },
});
