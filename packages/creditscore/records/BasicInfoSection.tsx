/*
 * Shows the master data of an assessment as read-only rows in a collapsible card, and nothing
 * while the details are undefined. Its props type is shared by the other detail sections, so a
 * change to it affects every component in the section map.
 */
import { FormItemList } from '../rules/FormItemList';
import type { AssessDetail } from '../service/assessments';
import { CollapsibleCard } from './CollapsibleCard';
import { createReadOnlyFormItems } from './createReadOnlyFormItems';

export type AssessDetailSectionProps = { assessDetail?: AssessDetail };

export const BasicInfoSection = ({ assessDetail: detail }: AssessDetailSectionProps) =>
  detail && (
    <CollapsibleCard title="评价基本信息">
      <FormItemList
        items={createReadOnlyFormItems([
          ['分供方名称', detail.supplierName],
          ['规则类型', detail.ruleTypeDesc],
          ['评价维度', detail.dimension],
          ['所属组织', detail.organizationName],
          ['评价项目', detail.projectName],
          ['品类', detail.categoryName],
          ['所属区域', detail.areaName],
        ])}
      />
    </CollapsibleCard>
  );
