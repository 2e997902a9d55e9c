/*
 * Derives messages and to-dos from the current assessments, without storing anything. Both start
 * from the assessments that the account may see, so a status change shows up the next time they
 * are read. Messages announce results in force to either side, while to-dos go to purchasers only.
 * The links carry the parameters that the mini app's screens need to open the right record.
 */
import type { Account } from '../../accounts';
import { createScreenLink } from '../../commands';
import type { Notice, NoticeSource, Todo } from '../messages/data';
import { isPurchaser } from './access';
import { AppealStatus, type Assessment, Origin, Status } from './assessment-records';
import type { Assessments } from './assessments';
import { getButtonFlags } from './supplier-results';

/**
 * Creates messages about new assessments for purchasers and suppliers, and to-dos for the purchaser to confirm bonus
 * applications and appeals.
 */
export const createEvaluationNotices = (assessments: Assessments): NoticeSource => ({
  getMessages(account: Account) {
    const isBuyer = isPurchaser(account);
    const linkTo = (assessment: Assessment) => {
      const appealFlag = assessments.findAppeal(assessment.id) !== undefined;
      // Only the supplier's detail screen gets button flags.
      const button = isBuyer ? undefined : getButtonFlags(assessment, assessments);
      return createScreenLink('CreditScoreMiniApp', {
        screen: isBuyer ? 'CreditscoreDetailScreen' : 'CreditscoreSupplierDetailScreen',
        params: { data: { id: assessment.id, appealFlag, button } },
      });
    };

    return assessments
      .listVisible(account)
      .filter(({ status }) => status === Status.IN_FORCE)
      .map(
        (assessment): Notice => ({
          id: assessment.id,
          appCode: 'CREDIT',
          title: '评价结果通知',
          content: `${assessment.projectName}对${isBuyer ? assessment.supplierName : '贵司'}的评价已生效，得分${assessment.score}分。`,
          date: assessment.time,
          buttonTips: '查看评价',
          appUrl: linkTo(assessment),
        }),
      );
  },

  getTodos: account =>
    isPurchaser(account)
      ? assessments.listVisible(account).flatMap(record => {
          // An appeal takes precedence over the assessment it is about, so a bonus application
          // that was appealed gives one to-do, for the appeal.
          const appealed = assessments.findAppeal(record.id);
          return appealed || record.origin === Origin.SUPPLIER ? createConfirmationTodo(appealed ?? record) : [];
        })
      : [],
});

function createConfirmationTodo({ id, supplierName, projectName, appeal, status, time }: Assessment): Todo {
  // For an appeal, the state of the appeal counts instead of the status of the assessment. Once it
  // has moved on, the to-do is done and links to the detail screen.
  const isWaiting = appeal ? appeal.status === AppealStatus.AWAITS_CONFIRMATION : status === Status.AWAITS_CONFIRMATION;
  const [screen, subject] = appeal
    ? ['CreditscoreAppealConfirmScreen', '申诉']
    : ['CreditscorePlusscoreConfirmScreen', '加分申请'];
  // The to-do has the id of the appeal's own record, but the link needs the assessment appealed
  // against. If record 7 appeals against assessment 3, the to-do has id 7 and opens id 3 with
  // `appealFlag` true.
  const data = { id: appeal?.of ?? id, appealFlag: appeal !== undefined };
  return {
    id,
    appCode: 'CREDIT',
    title: `${subject}待确认`,
    content: `${supplierName}就${projectName}提交了${subject}，请核对材料后确认。`,
    date: appeal?.time ?? time,
    status: isWaiting ? 'TODO' : 'DONE',
    buttonTips: isWaiting ? '去确认' : '查看评价',
    appUrl: createScreenLink('CreditScoreMiniApp', {
      screen: isWaiting ? screen : 'CreditscoreDetailScreen',
      params: { data },
    }),
  };
}
