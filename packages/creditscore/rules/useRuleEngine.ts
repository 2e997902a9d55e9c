import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { galleryTypeFromFilename, type PickerFileItem } from '@pelloq/media/picked-file';
import { useResourceUrl } from '@pelloq/media/resources';
import { getFileName } from '@pelloq/transfer/file-path';
import type { AssessDetail } from '../service/assessments';
import { getRequiredData } from '../service/requests';
import type { AttachmentDto, RuleAttr, RuleDetail, RuleScore } from '../service/ruleRecords';
import { useDictionary } from '../service/useDictionary';
import { getScoreCalculationInput, ruleParamDto2ruleAttr } from './attributes';
import { calcScore, updateRuleScore } from './score';

export const NO_SCORE_MESSAGE = '未匹配到规则得分，请联系客服！';

/** Returns functions to load rules, calculate scores, and convert data between stored assessments and forms. */
export function useRuleEngine() {
  const { ParamUnitEnum: units } = useDictionary();
  const { resolveFullUrl, resolveRelationUrl } = useResourceUrl();
  const requestRule = useHttpClient<ResponseEnvelope<RuleDetail>>({
    name: 'creditscore',
    url: '/rule/v1/ruleId/:ruleId',
  });
  const requestScore = useHttpClient<ResponseEnvelope<RuleScore[]>>({
    name: 'creditscore',
    url: '/rule/v1/calculateRule',
    method: 'POST',
  });

  async function getRuleDetail(ruleId: number) {
    return getRequiredData((await requestRule({ parameters: { ruleId } })).data);
  }

  /** Calculates the score for the entered values. Returns undefined if the rule has no score for them. */
  async function calculateRule(ruleId: number, attrs?: RuleAttr[]) {
    const { data: response } = await requestScore({ params: { ruleId }, data: getScoreCalculationInput(attrs) });
    const scores = response?.data ?? undefined;
    return calcScore(scores) && scores;
  }

  /** Loads the rule and recalculates the score of a stored assessment, so that the user can edit it. */
  async function assessDetail2RuleDetailAndRuleScore({ ruleId, ruleParamDtos, score }: AssessDetail) {
    const rule = await getRuleDetail(ruleId);
    const ruleDetail: RuleDetail = { ...rule, attrs: ruleParamDto2ruleAttr(rule, ruleParamDtos) };
    const scores = await calculateRule(rule.id, ruleDetail.attrs);
    if (!scores) return { ruleDetail, warning: NO_SCORE_MESSAGE };
    return { ruleDetail, ruleScore: updateRuleScore(scores, String(score ?? '')) };
  }

  return {
    getRuleDetail,
    calculateRule,
    assessDetail2RuleDetailAndRuleScore,

    attachmentDto2imagelist: (attachments: AttachmentDto[] = []): PickerFileItem[] =>
      attachments.map(({ fileName, fileUrl }, index) => ({
        // Includes the index, because the same file may be attached twice.
        key: `${index}_${fileUrl}`,
        status: 'success',
        filename: fileName,
        url: resolveFullUrl(fileUrl),
        type: galleryTypeFromFilename(getFileName(fileUrl)),
      })),

    imagelist2attachmentDto: (files: PickerFileItem[]): AttachmentDto[] =>
      files.map(({ filename = '', url }) => ({ fileName: filename, fileUrl: resolveRelationUrl(url) })),

    calcAttrUnit: (unit?: string | number) => units.find(({ value }) => value === unit)?.label ?? '',
  };
}
