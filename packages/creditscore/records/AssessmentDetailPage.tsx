import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { StyleSheet } from 'react-native';
import { Colors } from '../look';
import type { AssessDetail, AssessSimpleDetail } from '../service/assessments';
import { AppealStatusEnum } from '../service/codes';
import { ApprovalHistory } from './ApprovalHistory';
import { AssessmentSections } from './AssessmentSections';

type AssessmentReportProps = {
  detail: AssessDetail;
  /** Row of the assessment in the list that opened this page. */
  row: Pick<Partial<AssessSimpleDetail>, 'id' | 'appealFlag' | 'appealStatus'>;
  /**
   * Whether to hide the decision on an appeal that was rejected or is still open. Applies only to the older approval
   * flow.
   */
  hidesRejection?: boolean;
};

/** Page with all details of an assessment, its appeal and its approvals. Used by purchasers and suppliers. */
export function AssessmentDetailPage({ detail, row, hidesRejection }: AssessmentReportProps) {
  const isAppealed = Boolean(row.appealFlag);
  const isInCenter = isAppealed ? detail.palvexV2SupplierAudit : detail.palvexV2Audit;
  const showsDecision = isInCenter || !hidesRejection || row.appealStatus === AppealStatusEnum.AppealSuccess;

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
          isAppealed && showsDecision && 'appealDecision',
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
