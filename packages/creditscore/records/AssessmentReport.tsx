import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { StyleSheet } from 'react-native';
import { Colors } from '../look';
import type { AssessDetail, AssessSimpleDetail } from '../service/assessments';
import { AppealStatusEnum } from '../service/codes';
import { ApprovalHistory } from './ApprovalHistory';
import { AssessmentSections } from './AssessmentSections';

type AssessmentReportProps = {
  detail: AssessDetail;
  /** As a list has shown it. */
  row: Pick<Partial<AssessSimpleDetail>, 'id' | 'appealFlag' | 'appealStatus'>;
  /** Whether, in the older flow, only a successful appeal shows how it was decided. */
  hidesRefusal?: boolean;
};

/** Everything about an assessment and what became of it, for its purchaser and its supplier. */
export function AssessmentReport({ detail, row, hidesRefusal }: AssessmentReportProps) {
  const isAppealed = Boolean(row.appealFlag);
  const isInCenter = isAppealed ? detail.palvexV2SupplierAudit : detail.palvexV2Audit;
  const tellsDecision = isInCenter || !hidesRefusal || row.appealStatus === AppealStatusEnum.AppealSuccess;

  return (
    <ScrollView style={styles.page}>
      <AssessmentSections
        assessDetail={detail}
        show={[
          'basics',
          'score',
          'behaviours',
          !isInCenter && 'initiator',
          'bonusDecision',
          isAppealed && 'appeal',
          isAppealed && tellsDecision && 'appealDecision',
        ]}
      />
      <ApprovalHistory isAppeal={isAppealed} id={detail.id} isInCenter={isInCenter} />
      {isAppealed && row.id !== undefined && <ApprovalHistory id={row.id} isInCenter={isInCenter} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
});
