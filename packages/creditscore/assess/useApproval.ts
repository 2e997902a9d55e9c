import { useAuditFlag } from '@pelloq/auditflow';
import { useStable } from '@pelloq/hooks';
import { wasTold } from '@pelloq/http/core';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { Toast } from '@pelloq/ui-kit/toast';
import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { KEY_REFRESH_APPEAL_LIST } from '../service/keys';
import { evaluationUser } from '../service/useUser';
import type { Submission } from './useSubmission';

type ApprovalOptions = {
  submission: Submission;
  /** What the approval center wants to know. */
  center: { nodeCode: string; orgCode?: string; businessSysNo?: string };
  /** What the older flow wants to know. */
  flow: {
    nodeCode: string;
    headerTitle: string;
    /** Names what is approved. */
    title: string;
    organizationCode?: string;
    ruleCode?: string;
    /** Whether the submission names the rule once more. */
    repeatsRule?: boolean;
  };
  /** Whether the form stays open after the older flow, emptied by the function. */
  onStay?: () => void;
  /** Leaves the form after the approval center; a step back unless given. */
  onLeave?: () => void;
};

type Senders = Record<'sendCheckHttpRq' | 'sendSubmitHttpRq', (fields?: object) => Promise<boolean | null>>;
type CenterRequest = { businessSysNo?: string };

/**
 * Hands an assessment over to those who approve it: by the approval center, or by the older flow for its users. The form
 * stays locked until the approval has begun or failed, wherever the user is by then.
 */
export function useApproval({ submission, center, flow, onStay, onLeave }: ApprovalOptions) {
  const navigation = useNavigation();
  const user = evaluationUser.useValue();
  const { emit } = useEmitter(KEY_REFRESH_APPEAL_LIST);

  async function submitAction(request: CenterRequest, next: (request: CenterRequest) => Promise<boolean>) {
    const launchNext = (id: number) => next({ ...request, businessSysNo: String(id) });
    let hasBegun: boolean | null = null;
    await submission.runLocked(async () => {
      try {
        hasBegun = await submission.submitInto({ nodeCode: center.nodeCode, isInCenter: true }, launchNext);
      } catch (failure) {
        const reason = (failure as Error).message;
        if (!wasTold(failure)) Toast.fail(reason ? `获取业务数据失败\n${reason}` : '获取业务数据失败');
      }
    });
    return Boolean(hasBegun);
  }

  function submitCallback(isSubmitted: boolean) {
    if (!isSubmitted) return;
    emit();
    if (onLeave) onLeave();
    else navigation.goBack();
  }

  const ruleKey = `RuleCode[${flow.ruleCode}]`;

  async function launchByFlow({ sendCheckHttpRq, sendSubmitHttpRq }: Senders) {
    // The flow's screen, which has just been pressed on, leaves its closing to the caller.
    const source = navigation.getState()?.routes.at(-1)?.key;
    if (!(await sendCheckHttpRq())) return;
    const rule = flow.repeatsRule ? { ParamKey: ruleKey, ParamValue: '1' } : {};
    const send = (id: number) => sendSubmitHttpRq({ BusinessSysNo: id, ...rule });
    if (!(await submission.submitInto({ nodeCode: flow.nodeCode, isInCenter: false }, send))) return;
    Toast.success('提交审批成功');
    emit();
    submission.startAnew();
    navigation.dispatch({ ...CommonActions.goBack(), source });
    if (onStay) onStay();
    else navigation.goBack();
  }

  /** The screens of approvals belong to other packages. One that is open below stays there, with what lies above it. */
  const open = (name: string, params: object) => navigation.dispatch(StackActions.push(name, params));

  function launch() {
    if (!submission.hasAllFiles()) return;
    if (!user.palvexOld) {
      const params = { ...center, submitAction, submitCallback };
      return open('AuditCenterMiniApp', { screen: 'ApprovalLaunchFlowScreen', params });
    }
    const { nodeCode, headerTitle, title, organizationCode = '' } = flow;
    const extraParams = { auditNodeParameters: [{ paramKey: ruleKey, paramValue: '1' }] };
    const handleOk = (senders: Senders) => submission.runLocked(() => launchByFlow(senders));
    open('AuditFlowScreen', { extraParams, nodeCode, headerTitle, organizationCode, title, handleOk });
  }

  return { launch };
}

type NeedOptions = {
  /** Whether the rule asks for an approval. */
  isAsked: boolean;
  nodeCode: string;
  organizationCode?: string;
};

export type ApprovalNeed = {
  /** Nothing while it isn't known. */
  isNeeded: boolean | undefined;
  /** Checks once more, after a failure. */
  retry?: () => void;
};

/** Whether an approval is due. Users of the older flow need one only where that is set up. */
export function useApprovalNeed({ isAsked, nodeCode, organizationCode }: NeedOptions): ApprovalNeed {
  const user = evaluationUser.useValue();
  const { loadAuditFlag } = useAuditFlag();
  const [answers, setAnswers] = useState<Record<string, boolean | 'failed' | undefined>>({});

  const check = useStable(async (code: string) => {
    const keep = (answer?: boolean | 'failed') => setAnswers(before => ({ ...before, [code]: answer }));
    keep();
    keep(await loadAuditFlag({ nodeCode, organizationCode: code }).catch(() => 'failed' as const));
  });
  const isOld = user.palvexOld;
  useEffect(() => {
    if (isOld && organizationCode) void check(organizationCode);
  }, [isOld, organizationCode, check]);

  if (!isAsked || !isOld) return { isNeeded: isAsked };
  const answer = answers[organizationCode ?? ''];
  return answer === 'failed'
    ? { isNeeded: undefined, retry: () => void check(organizationCode ?? '') }
    : { isNeeded: answer };
}
