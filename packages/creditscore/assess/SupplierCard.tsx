/*
 * Lays out suppliers as cards in a performance variant and a credit variant, which differ in their
 * rows and in whether they pass a level. Both hand their values to the private `SupplierCard`,
 * which adds the scoring button.
 */
import { RecordCard, type RecordRow } from '@pelloq/records/record-card';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet } from 'react-native';
import { Colors } from '../look';
import { CardActionButton } from '../look/CardActionButton';
import type { AssessableSupplier } from '../service/assessments';

type CardProps = { data: AssessableSupplier; onPress: () => void };

/** Card of a supplier, with its project and performance scores. */
export const AppointSupplierCard = ({ data, onPress }: CardProps) => (
  <SupplierCard
    name={data.pjSupplierName}
    level={data.levelDesc}
    rows={[
      ['所属组织：', data.organizationName],
      ['项目：', data.pjProjectName],
      ['品类：', data.categoryName],
      ['累计月履约评价得分：', data.avgMonthScore],
      ['本月履约得分：', data.monthScore],
    ]}
    onPress={onPress}
  />
);

/** Card of a supplier, with its credit score. */
export const CreditSupplierCard = ({ data, onPress }: CardProps) => (
  <SupplierCard
    name={data.pjSupplierName}
    rows={[
      ['所属组织：', data.organizationName],
      ['来源:', data.srcFrom],
      ['当前信用得分：', data.resultScore],
    ]}
    onPress={onPress}
  />
);

/**
 * `level` is optional because the credit variant doesn't pass one.
 */
type SupplierCardProps = { name: string; level?: string; rows: RecordRow[]; onPress: () => void };

/**
 * The card and its button share `onPress`, so pressing either has the same effect. The tag element
 * is created only for a non-empty `level`; if it's undefined, so is `tag`.
 */
const SupplierCard = ({ name, level, rows, onPress }: SupplierCardProps) => (
  <RecordCard title={name} tag={level && <Text style={styles.level}>{level}</Text>} rows={rows} onPress={onPress}>
    <CardActionButton title="评分" onPress={onPress} />
  </RecordCard>
);

const styles = StyleSheet.create({
  level: { fontSize: 14, color: Colors.AccentColor },
});
