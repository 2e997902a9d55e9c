/*
 * Offers performance and credit entry as tabs on one page, both for the organisation that
 * BatchPage supplies.
 */
import { SwipeTabs } from '@pelloq/ui-kit/swipe-tabs';
import { BatchPage } from '../batch/BatchPage';
import { CreditscoreBatchContent } from '../batch/CreditscoreBatchContent';
import { creditRules, performanceRules } from '../batch/ruleTypes';
import { Colors } from '../look';

/**
 * Built once outside the component, so the array stays the same between renders. The labels serve
 * as keys and must differ.
 */
const tabs = [performanceRules, creditRules].map(ruleType => ({
  key: ruleType.label,
  title: ruleType.label,
  ruleType,
}));

export const CreditscoreAddScreenV2 = () => (
  <BatchPage>
    {organization => (
      <SwipeTabs
        tabs={tabs}
        color={Colors.PrimaryColor}
        renderScene={({ ruleType }) => (
          <CreditscoreBatchContent ruleTypeObj={ruleType} initialOrganization={organization} />
        )}
      />
    )}
  </BatchPage>
);
