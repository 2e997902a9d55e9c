/*
 * Shows who started an assessment, with the organisation for purchaser input and the supplier name
 * for the other types that get this far. The rows go through `createReadOnlyFormItems`, so an
 * assessment without a user still shows its titles.
 */
import { formatServerDate } from '@pelloq/look/date';
import { FormItemList } from '../rules/FormItemList';
import { BusinessTypeEnum } from '../service/codes';
import type { AssessDetailSectionProps } from './BasicInfoSection';
import { CollapsibleCard } from './CollapsibleCard';
import { createReadOnlyFormItems } from './createReadOnlyFormItems';

export function InitiatorInfoSection({ assessDetail }: AssessDetailSectionProps) {
  // Assessments acquired by the system get no card, nor does one that has not loaded.
  if (!assessDetail || assessDetail.businessType === BusinessTypeEnum.systemAcquisition) return null;

  const { businessType, assessUserVo: user } = assessDetail;
  return (
    <CollapsibleCard title="发起人信息">
      <FormItemList
        items={createReadOnlyFormItems([
          businessType === BusinessTypeEnum.buyerInput
            ? ['发起人所属组织', user?.organizationName]
            : ['分供方名称', user?.supplierName],
          ['发起人', user?.userName],
          ['发起日期', formatServerDate(user?.assessTime)],
        ])}
      />
    </CollapsibleCard>
  );
}
