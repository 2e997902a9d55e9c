/*
 * Renders the batch entry content with the performance rules for the organization that `EntryPage`
 * provides, and passes the route params on as the supplier if they contain a `pjSupplierCode`.
 */
import type { CreditScreenProps } from '../routes';
import { CreditscoreBatchContent } from './CreditscoreBatchContent';
import { EntryPage } from './EntryPage';
import { performanceRules } from './ruleTypes';

export const AppointAddScreen = ({ route: { params } }: CreditScreenProps<'AppointAddScreen'>) => (
  <EntryPage>
    {organization => (
      <CreditscoreBatchContent
        ruleTypeObj={performanceRules}
        initialOrganization={organization}
        // A command may open the screen without a supplier.
        supplierDetail={params?.pjSupplierCode ? params : undefined}
      />
    )}
  </EntryPage>
);
