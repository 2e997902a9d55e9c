import type { Account } from '../../accounts';
import { openScreen } from '../../commands';
import type { Notice, NoticeSource } from '../messages/data';
import { isPurchaser } from './access';
import { type Assessment, Status } from './assessment-records';
import type { Assessments } from './assessments';

/** Both sides are told when an assessment comes into force. */
export const noticesOf = (assessments: Assessments): NoticeSource => ({
  messagesOf(account: Account) {
    const isBuyer = isPurchaser(account);
    const linkTo = ({ id }: Assessment) =>
      openScreen('CreditScoreMiniApp', {
        screen: isBuyer ? 'CreditscoreDetailScreen' : 'CreditscoreSupplierDetailScreen',
        params: { data: { id, appealFlag: assessments.appealAgainst(id) !== undefined } },
      });

    return assessments
      .listFor(account)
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
});
