import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { resultOf } from '../service/requests';
import type { RuleRow } from '../service/ruleRecords';
import { type Selection, selectionBody } from './selection';

/**
 * Returns a function that checks whether the supplier has already been assessed by a rule in the rule's current cycle.
 */
export function useHasAssessed() {
  const request = useHttpClient<ResponseEnvelope<boolean>>({
    name: 'creditscore',
    url: '/assess/v1/assessResult/hasAssessed',
  });

  return async ({ cycle, ruleId }: RuleRow, selection: Selection) => {
    const { categoryCode, organizationCode, supplierCode, projectCode } = selectionBody(selection);
    const params = { cycle, ruleId, categoryCode, organizationCode, supplierCode, projectCode };
    return resultOf((await request({ params })).data);
  };
}
