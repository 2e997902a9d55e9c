/*
 * Shows who decided, when, with which comment and with what result. One flag selects both the
 * source object and the title, so bonus applications and appeals share the layout.
 */
import { formatServerDate } from '@pelloq/look/date';
import { FormItemList } from '../rules/FormItemList';
import { BusinessTypeEnum } from '../service/codes';
import type { AssessDetailSectionProps } from './BasicInfoSection';
import { CollapsibleCard } from './CollapsibleCard';
import { createReadOnlyFormItems } from './createReadOnlyFormItems';
import { ReadonlyComment } from './ReadonlyComment';

/** Section with the purchaser's decision on a bonus application or an appeal. */
export function ConfirmationInfoSection({
  assessDetail,
  isAppeal = false,
}: AssessDetailSectionProps & { isAppeal?: boolean }) {
  const deal = isAppeal ? assessDetail?.assessDetailDealVoForAppeal : assessDetail?.assessDetailDealVoForAddScore;
  // Without a decision there is no card. Assessments of the system acquisition type never show
  // one, even for an appeal.
  if (!deal || assessDetail?.businessType === BusinessTypeEnum.systemAcquisition) return null;

  return (
    <CollapsibleCard title={isAppeal ? '申诉确认信息' : '加分确认信息'}>
      <FormItemList
        items={createReadOnlyFormItems([
          ['确认人', deal.dealUserName],
          ['确认时间', formatServerDate(deal.dealDate)],
        ])}
      />
      <ReadonlyComment title="处理意见" text={deal.dealComments} />
      <FormItemList items={[{ title: '确认结果', value: deal.hasPass ? '通过' : '驳回' }]} />
    </CollapsibleCard>
  );
}
