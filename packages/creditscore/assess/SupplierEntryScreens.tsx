import type { CreditScreenProps } from '../routes';
import type { AssessableSupplier } from '../service/assessments';
import type { DictItem } from '../service/useDictionary';
import { AssessFormDataLoader } from './AssessFormDataLoader';
import { CreditscoreBatchContent } from './CreditscoreBatchContent';
import { creditRuleTypeOption, performanceRuleTypeOption } from './ruleTypes';
import { ConfirmLeaveProvider } from './useConfirmLeave';

export const AppointAddScreen = ({ route: { params } }: CreditScreenProps<'AppointAddScreen'>) => (
  <SupplierEntry ruleType={performanceRuleTypeOption} supplier={params} />
);

export const CreditAddScreen = ({ route: { params } }: CreditScreenProps<'CreditAddScreen'>) => (
  <SupplierEntry ruleType={creditRuleTypeOption} supplier={params} />
);

const SupplierEntry = ({ ruleType, supplier }: { ruleType: DictItem; supplier: AssessableSupplier }) => (
  <ConfirmLeaveProvider>
    <AssessFormDataLoader>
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
    </AssessFormDataLoader>
  </ConfirmLeaveProvider>
);
