/*
 * Draws one procurement plan: the title with its tags, the areas, and a line with the amount and
 * the start date. It takes prepared values instead of a plan record, so CollectPlanList picks the
 * fields and formats the amount, while the date is formatted here.
 */
import { Colors, DivideBorderStyles } from '@pelloq/look';
import { formatServerDate } from '@pelloq/look/date';
import { TagRow } from '@pelloq/look/tag-row';
import { TitleWithTags } from '@pelloq/look/title-with-tags';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type CollectPlanRecord, PlanLevelTag } from '../../plans/plan';

type CollectPlanItemProps = {
  data: {
    type?: string;
    title: string;
    /** Area names, separated by commas. */
    city?: string | null;
    /**
     * Null and undefined are looked up in PlanLevelTag as level 0.
     */
    level?: number | null;
    /**
     * Text that is shown unchanged, such as '--' for a plan without a budget.
     */
    amount: string;
    startDate: CollectPlanRecord['planStartDate'];
  };
  /**
   * Comes last in the style array, which lets CollectPlanList remove the bottom border of the last
   * item.
   */
  style?: StyleProp<ViewStyle>;
};

export function CollectPlanItem({
  data: { type, title, city, level, amount, startDate },
  style,
}: CollectPlanItemProps) {
  // A city of 'A,B' becomes the two tags A and B. Null or an empty string leaves out the whole
  // row, because splitting an empty string would still give one empty name.
  return (
    <View style={[styles.item, DivideBorderStyles.bottom, style]}>
      <TitleWithTags
        title={title}
        tags={[
          { ...PlanLevelTag[level ?? 0], width: 55 },
          { text: type, color: Colors.SuccessColor, width: 80 },
        ]}
      />
      {city ? <TagRow names={city.split(',')} color={Colors.PrimaryColor} /> : null}
      <View style={styles.bottom}>
        <LightBgTag title={amount} color={Colors.AccentColor} alpha={0.08} />
        <Text style={styles.date}>预计开始时间:{formatServerDate(startDate, 'YYYY-MM-DD')}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { gap: 8, paddingVertical: 13 },
  bottom: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  date: { fontSize: 12, color: Colors.PlaceholderTextColor },
});
