/*
 * Shows one batch form per rule type in swipeable tabs, performance before credit. The data loader
 * sits outside the tabs, so both forms receive the same initial organisation.
 */
import { SwipeTabs } from '@pelloq/ui-kit/swipe-tabs';
import { AssessFormDataLoader } from './AssessFormDataLoader';
import { CreditscoreBatchContent } from './CreditscoreBatchContent';
import { creditRuleTypeOption, performanceRuleTypeOption } from './ruleTypes';
import { ConfirmLeaveProvider } from './useConfirmLeave';

/**
 * Labels double as tab keys, so they must differ. Building the array outside the component keeps
 * its identity stable between renders.
 */
const tabs = [performanceRuleTypeOption, creditRuleTypeOption].map(ruleType => ({
  key: ruleType.label,
  title: ruleType.label,
  ruleType,
}));

export const CreditscoreAddScreenV2 = () => (
  <ConfirmLeaveProvider>
    <AssessFormDataLoader>
      {organization => (
        <SwipeTabs
          tabs={tabs}
          lineWidth={20}
          renderScene={({ ruleType }) => (
            <CreditscoreBatchContent ruleTypeObj={ruleType} initialOrganization={organization} />
          )}
        />
      )}
    </AssessFormDataLoader>
  </ConfirmLeaveProvider>
);
