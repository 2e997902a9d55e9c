import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet } from 'react-native';
import { Colors, DivideBorderStyles } from '../../look';
import { CreditscoreIconFont } from '../../look/icons';
import type { SupplierAssessResult } from '../../service/assessments';
import { ResultCard } from './ResultCard';

const statusColors: Record<string, string> = {
  已生效: Colors.Green,
  申诉成功: Colors.Green,
  已驳回: Colors.Red,
  已拒绝: Colors.Red,
};

type SupplierAssessResultCardProps = { result: SupplierAssessResult; onPress: () => void };

export function SupplierAssessResultCard({ result, onPress }: SupplierAssessResultCardProps) {
  const { dimension, score = 0, statusDesc = '' } = result;
  return (
    <ResultCard
      title={dimension}
      mark={
        <Text style={styles.unit}>
          <Text style={styles.score}>{score}</Text>分
        </Text>
      }
      state={statusDesc !== '' && <LightBgTag title={statusDesc} color={statusColors[statusDesc] ?? Colors.Orange} />}
      rows={[
        ['评价项目', result.projectName],
        ['评价单位', result.organizationName],
        ['所属品类', result.categoryName],
        ['生效时间', result.validTimeDesc],
      ]}
    >
      <Touchable role="button" onPress={onPress} style={[styles.footer, DivideBorderStyles.top]}>
        <Text style={styles.link}>查看详情</Text>
        <CreditscoreIconFont name="creditscore-arrow-right" size={14} color={Colors.PlaceholderTextColor} />
      </Touchable>
    </ResultCard>
  );
}

const styles = StyleSheet.create({
  unit: { flexShrink: 0, marginLeft: 12, fontSize: 13, color: Colors.PrimaryFontColor },
  score: { fontSize: 18, fontWeight: '600', color: Colors.Red },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    marginTop: 12,
    marginBottom: -14,
  },
  link: { fontSize: 14, color: Colors.PrimaryFontColor },
});
