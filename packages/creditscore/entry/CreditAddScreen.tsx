/*
 * Opens batch entry for the credit rules, using the organisation that EntryPage passes to its
 * child function. The route parameters serve as supplier details only when they contain a supplier
 * code.
 */
import { CreditscoreBatchContent } from '../batch/CreditscoreBatchContent';
import { creditRules } from '../batch/ruleTypes';
import type { CreditScreenProps } from '../routes';
import { EntryPage } from './EntryPage';

export const CreditAddScreen = ({ route: { params } }: CreditScreenProps<'CreditAddScreen'>) => (
  <EntryPage>
    {organization => (
      <CreditscoreBatchContent
        ruleTypeObj={creditRules}
        initialOrganization={organization}
        // A command may open the screen without a supplier.
        supplierDetail={params?.pjSupplierCode ? params : undefined}
      />
    )}
  </EntryPage>
);
