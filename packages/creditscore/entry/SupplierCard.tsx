/*
 * Renders supplier cards in two variants that share one layout. The exported components choose the
 * fields and turn them into finished text lines, and SupplierCard arranges these below the name.
 * The whole card is the button; the mark in its corner is plain text without a press handler.
 */
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import type { AssessableSupplier } from '../assessments';
import { Colors, DivideBorderStyles } from '../look';

type CardProps = { data: AssessableSupplier; onPress: () => void };

/** With how the supplier has performed on its project. */
export const AppointSupplierCard = ({ data, onPress }: CardProps) => (
  <SupplierCard
    name={data.pjSupplierName}
    level={data.levelDesc}
    lines={[
      `所属组织： ${shown(data.organizationName)}`,
      `项目：${shown(data.pjProjectName)}`,
      `品类：${shown(data.categoryName)}`,
      `累计月履约评价得分： ${shown(data.avgMonthScore)}`,
      `本月履约得分：${shown(data.monthScore)}`,
    ]}
    onPress={onPress}
  />
);

/** With the supplier's credit. */
export const CreditSupplierCard = ({ data, onPress }: CardProps) => (
  <SupplierCard
    name={data.pjSupplierName}
    lines={[
      `所属组织： ${shown(data.organizationName)}`,
      `来源: ${shown(data.srcFrom)}`,
      `当前信用得分：${shown(data.resultScore)}`,
    ]}
    onPress={onPress}
  />
);

/**
 * Only undefined, null and an empty string become a dash. A score of 0 is a real value and stays
 * 0, which a plain "value || '-'" would hide.
 */
const shown = (value?: string | number | null) => (value === undefined || value === null || value === '' ? '-' : value);

type SupplierCardProps = { name: string; level?: string; lines: string[]; onPress: () => void };

/**
 * Each line is also its React key, so the lines of one card must differ. The distinct labels in
 * front of the values ensure this even when several values are missing and show a dash.
 */
const SupplierCard = ({ name, level, lines, onPress }: SupplierCardProps) => (
  <Touchable role="button" onPress={onPress} style={[styles.card, DivideBorderStyles.bottom]}>
    <View style={styles.top}>
      <Text numberOfLines={1} style={styles.name}>
        {name || '-'}
      </Text>
      {level && <Text style={styles.level}>{level}</Text>}
    </View>
    {lines.map(line => (
      <Text key={line} numberOfLines={1} style={styles.line}>
        {line}
      </Text>
    ))}
    <Text style={styles.mark}>评分</Text>
  </Touchable>
);

/**
 * The mark is positioned absolutely and takes no space in the layout. The right padding of 64 on
 * each line keeps long text from running beneath it.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 15, paddingVertical: 12 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 4 },
  name: { flex: 1, fontSize: 14, lineHeight: 22, fontWeight: 'bold', color: Colors.TextBlack },
  level: { fontSize: 14, color: '#FF7700' },
  line: { paddingRight: 64, fontSize: 12, lineHeight: 22, color: '#666666' },
  mark: {
    position: 'absolute',
    right: 0,
    bottom: 14,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 13,
    borderColor: Colors.PrimaryColor,
    fontSize: 12,
    lineHeight: 24,
    color: Colors.PrimaryColor,
  },
});
