/*
 * Shows one assessment result as a card with its score, status and four rows of details. The card
 * and the link at its bottom share one `onPress`, so both lead to the same place.
 */
import { CardLink, RecordCard } from '@pelloq/records/record-card';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet } from 'react-native';
import { Colors } from '../../look';
import type { SupplierAssessResult } from '../../service/assessments';

/**
 * Keyed by the status text that is displayed, not by a code. A text without an entry gets the
 * accent colour, so a new wording still shows a tag.
 */
const statusColors: Record<string, string> = {
  已生效: Colors.SuccessColor,
  申诉成功: Colors.SuccessColor,
  已驳回: Colors.DangerColor,
  已拒绝: Colors.DangerColor,
};

type SupplierAssessResultCardProps = { result: SupplierAssessResult; onPress: () => void };

export function SupplierAssessResultCard({ result, onPress }: SupplierAssessResultCardProps) {
  // A missing score is shown as 0, and a missing status leaves out the tag.
  const { dimension, score = 0, statusDesc = '' } = result;
  return (
    <RecordCard
      title={dimension}
      tag={
        <>
          <Text style={styles.unit}>
            <Text style={styles.score}>{score}</Text>分
          </Text>
          {statusDesc !== '' && (
            <LightBgTag title={statusDesc} color={statusColors[statusDesc] ?? Colors.AccentColor} />
          )}
        </>
      }
      rows={[
        ['评价项目', result.projectName],
        ['评价单位', result.organizationName],
        ['所属品类', result.categoryName],
        ['生效时间', result.validTimeDesc],
      ]}
      empty="--"
      onPress={onPress}
    >
      <CardLink title="查看详情" onPress={onPress} />
    </RecordCard>
  );
}

/**
 * The automatic right margin keeps the score beside the title and moves the status tag to the far
 * end.
 */
const styles = StyleSheet.create({
  unit: { marginLeft: 4, marginRight: 'auto', fontSize: 13, color: Colors.PrimaryFontColor },
  score: { fontSize: 18, fontWeight: '600', color: Colors.DangerColor },
});
