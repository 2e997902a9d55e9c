/*
 * Rebuilds form data from a stored assessment. The selection, rule and explanation come straight
 * from its fields, while the rule detail and score are awaited from the rule engine.
 */
import { useRuleEngine } from '../rules/useRuleEngine';
import type { AssessDetail } from '../service/assessments';
import { getSelectionFromAssessment } from './selection';

/** Returns a function that converts a stored assessment to the initial data of a form. */
export function useAssessBackfill() {
  const { assessDetail2RuleDetailAndRuleScore, attachmentDto2imagelist } = useRuleEngine();

  // Rejects if the rule engine's conversion does, so the caller has to handle the failure.
  async function getBackfillData(detail: AssessDetail) {
    const { ruleId, ruleName = '', ruleComment, ruleType, ruleTypeDesc, cycle, cycleDesc, dimension } = detail;
    const submitData = {
      id: detail.id,
      ...getSelectionFromAssessment(detail),
      rule: { ruleId, ruleName, ruleComment, ruleType, ruleTypeDesc, cycle, cycleDesc, dimension },
      explain: detail.assessExplain ?? '',
      ...(await assessDetail2RuleDetailAndRuleScore(detail)),
    };
    return { submitData, imagelist: attachmentDto2imagelist(detail.attachmentDtos) };
  }

  return { getBackfillData };
}
