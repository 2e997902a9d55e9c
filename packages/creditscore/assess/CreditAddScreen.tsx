/*
 * Opens the batch form for credit rules with the organisation that `EntryPage` passes, which can
 * be undefined. Parameters without `pjSupplierCode` are dropped, so the form then starts without a
 * preset.
 */
import type { CreditScreenProps } from '../routes';
import { CreditscoreBatchContent } from './CreditscoreBatchContent';
import { EntryPage } from './EntryPage';
import { creditRules } from './ruleTypes';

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
