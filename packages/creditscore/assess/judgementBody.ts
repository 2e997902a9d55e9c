import type { PickerFileItem } from '@pelloq/media/picked-file';
import { ruleAttr2ruleParamDto } from '../rules/attributes';
import { calcRuleScoreInputValue, calcScore, ruleSocre2submitCreditResultVo } from '../rules/score';
import { useRuleEngine } from '../rules/useRuleEngine';
import type { Judgement } from '../rules/useRuleScoring';

type Judged = Judgement & { explain?: string; files: PickerFileItem[] };

/** Turns a judgement into what every way to write an assessment says of it; some call a member otherwise. */
export function useJudgementBody() {
  const { imagelist2attachmentDto } = useRuleEngine();

  return ({ ruleDetail, ruleScore, explain, files }: Judged) => ({
    score: Number(calcRuleScoreInputValue(ruleScore)),
    engineOutputScore: calcScore(ruleScore)?.value,
    creditResultVo: ruleSocre2submitCreditResultVo(ruleScore),
    ruleAttrs: ruleAttr2ruleParamDto(ruleDetail?.attrs),
    explain,
    attachments: imagelist2attachmentDto(files),
  });
}
