import { BatchPage } from '../batch/BatchPage';
import { CreditscoreBatchContent } from '../batch/CreditscoreBatchContent';
import { creditRules } from '../batch/ruleTypes';
import type { CreditScreenProps } from '../routes';

export const CreditAddScreen = ({ route: { params } }: CreditScreenProps<'CreditAddScreen'>) => (
  <BatchPage>
    {organization => (
      <CreditscoreBatchContent
        ruleTypeObj={creditRules}
        initialOrganization={organization}
        // A command may open the screen without a supplier.
        supplierDetail={params?.pjSupplierCode ? params : undefined}
      />
    )}
  </BatchPage>
);
