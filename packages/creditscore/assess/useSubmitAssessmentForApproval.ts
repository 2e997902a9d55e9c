import { useAuditFlag } from '@pelloq/auditflow';
import { useStableCallback } from '@pelloq/hooks';
import { wasErrorShown } from '@pelloq/http/core';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { Toast } from '@pelloq/ui-kit/toast';
import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { KEY_REFRESH_APPEAL_LIST } from '../service/keys';
import { evaluationServiceUserData } from '../service/useUser';
import type { AssessSubmission } from './useAssessSubmission';

type ApprovalOptions = {
  submission: AssessSubmission;
  /** Parameters for the approval center. */
  center: { nodeCode: string; orgCode?: string; businessSysNo?: string };
  /** Parameters for the older approval flow. */
  flow: {
    nodeCode: string;
    headerTitle: string;
    title: string;
    organizationCode?: string;
    ruleCode?: string;
    /** Whether the request that starts the approval also contains the rule code. */
    includesRuleCode?: boolean;
  };
  /**
   * Called after submitting through the older approval flow. With this callback, the form stays open for the next
   * assessment, and the callback has to clear the submitted input.
   */
  onStay?: () => void;
  /**
   * Called after submitting through the approval center, to close the form. By default, goes back to the previous
   * screen.
   */
  onLeave?: () => void;
};

type FlowRequests = Record<'sendCheckHttpRq' | 'sendSubmitHttpRq', (fields?: object) => Promise<boolean | null>>;
type CenterRequest = { businessSysNo?: string };

/**
 * Returns a function that opens the approval screen, from which the user submits the assessment. Users of the older
 * platform get the screen of the older approval flow. The form stays locked until the approval has started or failed,
 * even if the user leaves the screen.
 */
export function useSubmitAssessmentForApproval({ submission, center, flow, onStay, onLeave }: ApprovalOptions) {
  const navigation = useNavigation();
  const user = evaluationServiceUserData.useValue();
  const { emit } = useEmitter(KEY_REFRESH_APPEAL_LIST);

  async function submitAction(request: CenterRequest, next: (request: CenterRequest) => Promise<boolean>) {
    const launchNext = (id: number) => next({ ...request, businessSysNo: String(id) });
    let hasStarted: boolean | null = null;
    await submission.runLocked(async () => {
      try {
        hasStarted = await submission.submitForApproval({ nodeCode: center.nodeCode, isInCenter: true }, launchNext);
      } catch (failure) {
        const reason = (failure as Error).message;
        if (!wasErrorShown(failure)) Toast.fail(reason ? `获取业务数据失败\n${reason}` : '获取业务数据失败');
      }
    });
    return Boolean(hasStarted);
  }

  function submitCallback(isSubmitted: boolean) {
    if (!isSubmitted) return;
    emit();
    if (onLeave) onLeave();
    else navigation.goBack();
  }

  const ruleKey = `RuleCode[${flow.ruleCode}]`;

  async function launchInOlderFlow({ sendCheckHttpRq, sendSubmitHttpRq }: FlowRequests) {
    // Key of the approval screen, which is on top of the stack at this point. Needed to close that screen after the
    // submission.
    const source = navigation.getState()?.routes.at(-1)?.key;
    if (!(await sendCheckHttpRq())) return;
    const rule = flow.includesRuleCode ? { ParamKey: ruleKey, ParamValue: '1' } : {};
    const send = (id: number) => sendSubmitHttpRq({ BusinessSysNo: id, ...rule });
    if (!(await submission.submitForApproval({ nodeCode: flow.nodeCode, isInCenter: false }, send))) return;
    Toast.success('提交审批成功');
    emit();
    submission.startNewRecord();
    navigation.dispatch({ ...CommonActions.goBack(), source });
    if (onStay) onStay();
    else navigation.goBack();
  }

  /**
   * Opens an approval screen of another package. Always pushes a new screen, because the stack may already contain an
   * approval screen for another record.
   */
  const open = (name: string, params: object) => navigation.dispatch(StackActions.push(name, params));

  function launch() {
    if (!submission.hasAllFiles()) return;
    if (!user.palvexOld) {
      const params = { ...center, submitAction, submitCallback };
      return open('AuditCenterMiniApp', { screen: 'ApprovalLaunchFlowScreen', params });
    }
    const { nodeCode, headerTitle, title, organizationCode = '' } = flow;
    const extraParams = { auditNodeParameters: [{ paramKey: ruleKey, paramValue: '1' }] };
    const handleOk = (requests: FlowRequests) => submission.runLocked(() => launchInOlderFlow(requests));
    open('AuditFlowScreen', { extraParams, nodeCode, headerTitle, organizationCode, title, handleOk });
  }

  return { launch };
}

type NeedOptions = {
  /** Whether the rule requires an approval. */
  isRequired: boolean;
  nodeCode: string;
  organizationCode?: string;
};

export type ApprovalRequirement = {
  /** Whether an approval is needed. Undefined while the check is pending and after it has failed. */
  isNeeded: boolean | undefined;
  /** Repeats a failed check. Undefined unless the check has failed. */
  retry?: () => void;
};

/**
 * Returns whether an assessment needs approval. For users of the older platform, this also depends on the settings of
 * the organisation.
 */
export function useApprovalRequirement({ isRequired, nodeCode, organizationCode }: NeedOptions): ApprovalRequirement {
  const user = evaluationServiceUserData.useValue();
  const { loadAuditFlag } = useAuditFlag();
  const [answers, setAnswers] = useState<Record<string, boolean | 'failed' | undefined>>({});

  const check = useStableCallback(async (code: string) => {
    const setAnswer = (answer?: boolean | 'failed') => setAnswers(before => ({ ...before, [code]: answer }));
    setAnswer();
    setAnswer(await loadAuditFlag({ nodeCode, organizationCode: code }).catch(() => 'failed' as const));
  });
  const isOld = user.palvexOld;
  useEffect(() => {
    if (isOld && organizationCode) void check(organizationCode);
  }, [isOld, organizationCode, check]);

  if (!isRequired || !isOld) return { isNeeded: isRequired };
  const answer = answers[organizationCode ?? ''];
  return answer === 'failed'
    ? { isNeeded: undefined, retry: () => void check(organizationCode ?? '') }
    : { isNeeded: answer };
}
