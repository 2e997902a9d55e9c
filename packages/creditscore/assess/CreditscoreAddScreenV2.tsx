import { SwipeTabs } from '@pelloq/ui-kit/swipe-tabs';
import { CreditscoreBatchContent } from './CreditscoreBatchContent';
import { EntryPage } from './EntryPage';
import { creditRules, performanceRules } from './ruleTypes';
import { LeaveQuestion } from './useLeaveQuestion';

const tabs = [performanceRules, creditRules].map(ruleType => ({
  key: ruleType.label,
  title: ruleType.label,
  ruleType,
}));

export const CreditscoreAddScreenV2 = () => (
  <LeaveQuestion>
    <EntryPage>
      {organization => (
        <SwipeTabs
          tabs={tabs}
          lineWidth={20}
          renderScene={({ ruleType }) => (
            <CreditscoreBatchContent ruleTypeObj={ruleType} initialOrganization={organization} />
          )}
        />
      )}
    </EntryPage>
  </LeaveQuestion>
);
