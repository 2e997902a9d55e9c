import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { CardButton, RecordCard } from '../look/RecordCard';
import type { AssessableSupplier } from '../service/assessments';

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

const shown = (value?: string | number | null) => (value === undefined || value === null || value === '' ? '-' : value);

type SupplierCardProps = { name: string; level?: string; lines: string[]; onPress: () => void };

const SupplierCard = ({ name, level, lines, onPress }: SupplierCardProps) => (
  <RecordCard>
    <Touchable role="button" onPress={onPress}>
      <View style={styles.top}>
        <Text numberOfLines={1} style={styles.name}>
          {name || '-'}
        </Text>
        {level && <Text style={styles.level}>{level}</Text>}
      </View>
      {lines.map(line => (
        <Text key={line} style={styles.line}>
          {line}
        </Text>
      ))}
    </Touchable>
    <View style={styles.mark}>
      <CardButton title="评分" onPress={onPress} />
    </View>
  </RecordCard>
);

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 4 },
  name: { flex: 1, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  level: { fontSize: 14, color: Colors.Orange },
  line: { marginTop: 4, fontSize: 14, lineHeight: 20, color: Colors.SecondaryFontColor },
  mark: { position: 'absolute', right: 14, bottom: 14 },
});
