/*
 * Lets a user pass or reject an assessment, or an appeal, with an optional comment.
 * `AssessmentLoader` provides the detail for the row, then `ConfirmationForm` shows it and sends
 * the decision through `confirmAssess`. After a successful response the form emits
 * `KEY_REFRESH_APPEAL_LIST` with the assessment's ID, and its own listener for that event closes
 * the page, so the write itself doesn't navigate.
 */
import { getFailureReason } from '@pelloq/http';
import { PrimaryLoading } from '@pelloq/look/loading';
import { withSharedData } from '@pelloq/records/with-shared-data';
import { useWrite } from '@pelloq/records/write';
import { VoviClickEvent } from '@pelloq/tracking/events';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { KeyboardAwareScrollView } from '@pelloq/ui-kit/keyboard';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';
import { TwoBottomActionBtn } from '../look/bottom-buttons';
import { ApprovalHistory } from '../records/ApprovalHistory';
import { AssessmentLoader } from '../records/AssessmentLoader';
import { AssessmentSections } from '../records/AssessmentSections';
import { type AssessConfirmRequest, ConfirmOperation, useAssessActions } from '../records/useAssessActions';
import type { AssessDetail, AssessSimpleDetail } from '../service/assessments';
import { KEY_REFRESH_APPEAL_LIST } from '../service/keys';
import { evaluationServiceUserData } from '../service/useUser';
import { useCreditNavigation } from '../useCreditNavigation';
import { DealCommentInput } from './DealCommentInput';
import { useConfirmLeave } from './useConfirmLeave';

type ConfirmationPageProps = {
  row: AssessSimpleDetail;
  /** Whether the user decides on an appeal, instead of an assessment that the supplier has entered. */
  isAppeal?: boolean;
};

export const AssessConfirmationPage = ({ row, isAppeal = false }: ConfirmationPageProps) => (
  <AssessmentLoader row={row}>
    {detail => <Confirmation row={row} detail={detail} isAppeal={isAppeal} />}
  </AssessmentLoader>
);

type ConfirmationProps = Required<ConfirmationPageProps> & { detail: AssessDetail };

/**
 * Wrapped because the form reads the shared user data and uses it without checking for a missing
 * value. `ConfirmationForm` is a hoisted function declaration, so it can be used here before its
 * definition.
 */
const Confirmation = withSharedData(evaluationServiceUserData, ConfirmationForm);

function ConfirmationForm({ row, detail, isAppeal }: ConfirmationProps) {
  const navigation = useCreditNavigation();
  const user = evaluationServiceUserData.useValue();
  // Closes this page after the decision has been saved, even if the user has left and reopened the page in the
  // meantime.
  const { emit } = useEmitter(KEY_REFRESH_APPEAL_LIST, (decidedId?: number) => {
    // The ID is compared because the event key isn't specific to one assessment: a decision on
    // another one must not close this page.
    if (decidedId === detail.id) navigation.goBack();
  });
  const { confirmAssess } = useAssessActions();
  const [dealComments, setDealComments] = useState('');
  useConfirmLeave(dealComments !== '');
  // For an appeal the record decides, and a missing `palvexV2Audit` counts as `true`; only an
  // explicit `false` gives `false`. For an assessment the user decides, through `palvexOld`. The
  // result hides or shows the initiator section and is passed to the approval history.
  const isInCenter = isAppeal ? detail.palvexV2Audit !== false : !user.palvexOld;

  const { run: confirm, running } = useWrite(
    async (operateType: AssessConfirmRequest['operateType']) => {
      // An appeal creates a new assessment, whose ID differs from that of the row.
      const id = isAppeal ? detail.id : row.id;
      // For an assessment, a response with a code other than 200 still sends the click event, but
      // then throws. The error marks the write as failed and skips the `emit`, so the page stays
      // open with the comment.
      const response = await confirmAssess({ id, operateType, dealComments });
      if (response && !isAppeal) new VoviClickEvent('ev_palvexapp_rate_confirmfinish', '确认评价统计').send();
      if (response?.code !== 200) throw new Error(getFailureReason(response, response?.message || response?.desc));
      emit(detail.id);
    },
    { done: '操作成功', failed: '操作失败', subject: `assessment ${detail.id}` },
  );

  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView>
        <AssessmentSections
          assessDetail={detail}
          show={['basics', 'score', 'behaviours', !isInCenter && 'initiator', isAppeal && 'appeal']}
        />
        <DealCommentInput maxLength={200} onChangeText={setDealComments} />
        <ApprovalHistory isWhole isAppeal={isAppeal} id={detail.id} isInCenter={isInCenter} />
      </KeyboardAwareScrollView>
      <TwoBottomActionBtn
        leftBtn={{ title: '驳回', themeColor: Colors.DangerColor, onPress: () => confirm(ConfirmOperation.reject) }}
        rightBtn={{ title: '通过', onPress: () => confirm(ConfirmOperation.pass) }}
      />
      {running && <PrimaryLoading />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
});
