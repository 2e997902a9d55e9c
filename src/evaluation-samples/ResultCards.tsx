/*
 * Provides the cards between which the list screen switches. They take the same props, so the
 * screen can render them through one variable, but just the evaluation card reads its record.
 */
import { Colors } from '@pelloq/look';
import { CardLink, RecordCard } from '@pelloq/records/record-card';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { EvaluationListItem } from './evaluations';

type ResultCardProps = { data: EvaluationListItem };

export function EvaluationResultCard({ data }: ResultCardProps) {
  const navigation = useNavigation();
  // Shared by the card and its link, so both lead to the same screen. `push` adds a new screen to
  // the stack even if one with this name is already there.
  const open = () => navigation.dispatch(StackActions.push('InitiateComplaintScreen'));
  return (
    <RecordCard
      title={data.evType}
      tag={
        <>
          <Text style={styles.unit}>
            <Text style={styles.score}>{data.evScore}</Text>分
          </Text>
          <LightBgTag title={data.evStatusStr} color={statusColors[data.evStatus]} />
        </>
      }
      rows={[
        ['订单编号', data.orderSysNo],
        ['所属组织', data.organizationName],
        ['收货项目', data.projectName],
        ['下单日期', data.orderDate],
      ]}
      onPress={open}
    >
      <CardLink title="查看详情" onPress={open} />
    </RecordCard>
  );
}

export const WarningResultCard = (_: ResultCardProps) => <RecordCard title="预警结果" rows={[]} />;
export const RatingResultCard = (_: ResultCardProps) => <RecordCard title="评级结果" rows={[]} />;

/**
 * Needs a colour for each value of `evStatus`, or the lookup no longer type-checks. The sample
 * with status 1, "申诉中", gets the accent colour.
 */
const statusColors = { 0: Colors.SuccessColor, 1: Colors.AccentColor, 2: Colors.DangerColor };

const styles = StyleSheet.create({
  unit: { marginLeft: 4, marginRight: 'auto', fontSize: 13, color: Colors.PrimaryFontColor },
  score: { fontSize: 18, fontWeight: '600', color: Colors.DangerColor },
});
