/*
 * Opens batch entry for the performance rules, using the organisation that EntryPage passes to its
 * child function. The route parameters serve as supplier details only when they contain a supplier
 * code.
 */
import { CreditscoreBatchContent } from '../batch/CreditscoreBatchContent';
import { performanceRules } from '../batch/ruleTypes';
import type { CreditScreenProps } from '../routes';
import { EntryPage } from './EntryPage';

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
