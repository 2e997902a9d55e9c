import type { CreditScreenProps } from '../routes';
import type { AssessableSupplier } from '../service/assessments';
import type { DictItem } from '../service/useDictionary';
import { CreditscoreBatchContent } from './CreditscoreBatchContent';
import { EntryPage } from './EntryPage';
import { creditRules, performanceRules } from './ruleTypes';
import { LeaveQuestion } from './useLeaveQuestion';

export const AppointAddScreen = ({ route: { params } }: CreditScreenProps<'AppointAddScreen'>) => (
  <SupplierEntry ruleType={performanceRules} supplier={params} />
);

export const CreditAddScreen = ({ route: { params } }: CreditScreenProps<'CreditAddScreen'>) => (
  <SupplierEntry ruleType={creditRules} supplier={params} />
);

const SupplierEntry = ({ ruleType, supplier }: { ruleType: DictItem; supplier: AssessableSupplier }) => (
  <LeaveQuestion>
    <EntryPage>
      {organization => (
        <CreditscoreBatchContent
          // Resets the form when the supplier changes. A deep link can switch to another supplier while this screen is
          // open. It can also open the screen without a supplier.
          key={supplier.id}
          ruleTypeObj={ruleType}
          initialOrganization={organization}
          supplierDetail={supplier.pjSupplierCode ? supplier : undefined}
        />
      )}
    </EntryPage>
  </LeaveQuestion>
);
