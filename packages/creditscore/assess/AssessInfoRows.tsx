import { FormItemList } from '../rules/FormItemList';
import type { AssessDetail } from '../service/assessments';

/** Read-only rows that show what a stored assessment is about. */
export const AssessInfoRows = ({ assessDetail }: { assessDetail: AssessDetail }) => (
  <FormItemList
    items={[
      { title: '规则类型', value: assessDetail.ruleTypeDesc || '--' },
      { title: '所属组织', value: assessDetail.organizationName || '--' },
      { title: '项目', value: assessDetail.projectName || '--' },
      { title: '品类', value: assessDetail.categoryName || '--' },
      { title: '考核分供方', value: assessDetail.supplierName || '--' },
    ]}
  />
);
