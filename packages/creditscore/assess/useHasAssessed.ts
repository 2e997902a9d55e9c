import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { unwrapEvaluationResponse } from '../service/requests';
import type { RuleRow } from '../service/ruleRecords';
import { type AssessSelection, toSelectionRequestFields } from './selection';

/**
 * Returns a function that checks whether the supplier has already been assessed by a rule in the rule's current cycle.
 */
export function useHasAssessed() {
  const request = useHttpClient<ResponseEnvelope<boolean>>({
    name: 'creditscore',
    url: '/assess/v1/assessResult/hasAssessed',
  });

  return async ({ cycle, ruleId }: RuleRow, selection: AssessSelection) => {
    const { categoryCode, organizationCode, supplierCode, projectCode } = toSelectionRequestFields(selection);
    const params = { cycle, ruleId, categoryCode, organizationCode, supplierCode, projectCode };
    return unwrapEvaluationResponse((await request({ params })).data);
  };
}
