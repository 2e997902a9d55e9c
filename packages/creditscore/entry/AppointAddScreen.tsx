import { BatchPage } from '../batch/BatchPage';
import { CreditscoreBatchContent } from '../batch/CreditscoreBatchContent';
import { performanceRules } from '../batch/ruleTypes';
import type { CreditScreenProps } from '../routes';

export const AppointAddScreen = ({ route: { params } }: CreditScreenProps<'AppointAddScreen'>) => (
  <BatchPage>
    {organization => (
      <CreditscoreBatchContent
        ruleTypeObj={performanceRules}
        initialOrganization={organization}
        // A command may open the screen without a supplier.
        supplierDetail={params?.pjSupplierCode ? params : undefined}
      />
    )}
  </BatchPage>
);
