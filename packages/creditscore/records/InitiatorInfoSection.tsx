import { formatMoment } from '@pelloq/look/date';
import { FormItemList } from '../rules/FormItemList';
import { BusinessTypeEnum } from '../service/codes';
import type { SectionProps } from './BasicInfoSection';
import { CollapsibleCard } from './CollapsibleCard';
import { textRows } from './textRows';

export function InitiatorInfoSection({ assessDetail }: SectionProps) {
  if (!assessDetail || assessDetail.businessType === BusinessTypeEnum.systemAcquisition) return null;

  const { businessType, assessUserVo: user } = assessDetail;
  return (
    <CollapsibleCard title="发起人信息">
      <FormItemList
        items={textRows([
          businessType === BusinessTypeEnum.buyerInput
            ? ['发起人所属组织', user?.organizationName]
            : ['分供方名称', user?.supplierName],
          ['发起人', user?.userName],
          ['发起日期', formatMoment(user?.assessTime)],
        ])}
      />
    </CollapsibleCard>
  );
}
