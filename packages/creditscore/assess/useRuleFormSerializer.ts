import type { PickerFileItem } from '@pelloq/media/picked-file';
import { ruleAttr2ruleParamDto } from '../rules/attributes';
import { calcRuleScoreInputValue, calcScore, ruleSocre2submitCreditResultVo } from '../rules/score';
import { useRuleEngine } from '../rules/useRuleEngine';
import type { RuleFormState } from '../rules/useRuleScoring';

type CompletedRuleForm = RuleFormState & { explain?: string; files: PickerFileItem[] };

/**
 * Returns a function that converts a rule's form data to request fields. All requests that save an assessment contain
 * these fields, some of them under other names.
 */
export function useRuleFormSerializer() {
  const { imagelist2attachmentDto } = useRuleEngine();

  return ({ ruleDetail, ruleScore, explain, files }: CompletedRuleForm) => ({
    score: Number(calcRuleScoreInputValue(ruleScore)),
    engineOutputScore: calcScore(ruleScore)?.value,
    creditResultVo: ruleSocre2submitCreditResultVo(ruleScore),
    ruleAttrs: ruleAttr2ruleParamDto(ruleDetail?.attrs),
    explain,
    attachments: imagelist2attachmentDto(files),
  });
}
