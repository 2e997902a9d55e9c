/*
 * Lists the credit behaviours of an assessment, either as stored or as a live preview for a form.
 * Both sources supply the same three displayed fields, so the rendering doesn't distinguish them.
 * Each behaviour adds three rows to one flat list: two behaviours give six rows.
 */
import { formatServerDate } from '@pelloq/look/date';
import { FormItemList } from '../rules/FormItemList';
import { getCreditBehavioursFromScores } from '../rules/score';
import type { RuleScore } from '../service/ruleRecords';
import { type Dictionary, useDictionary } from '../service/useDictionary';
import type { AssessDetailSectionProps } from './BasicInfoSection';
import { CollapsibleCard } from './CollapsibleCard';
import { createReadOnlyFormItems } from './createReadOnlyFormItems';

type CreditBehaviourSectionProps = AssessDetailSectionProps & {
  /** Scores that were calculated from the current input in the form. Only used with `editing`. */
  ruleScore?: RuleScore[];
  /** Whether to preview the credit behaviours that result from `ruleScore`, instead of showing the stored ones. */
  editing?: boolean;
};

export function CreditBehaviourSection({ assessDetail, ruleScore, editing }: CreditBehaviourSectionProps) {
  const { CreditTypeEnum: types } = useDictionary();
  const behaviours = editing ? previewBehaviours(ruleScore, types) : assessDetail?.creditResultVoList;
  // The details are required even for a preview that doesn't read them. A missing or empty list
  // hides the whole card.
  if (!assessDetail || !Array.isArray(behaviours) || behaviours.length === 0) return null;

  return (
    <CollapsibleCard title="信用行为详情">
      <FormItemList
        items={behaviours.flatMap(({ creditTypeDesc, ruleComment, createTime }) =>
          createReadOnlyFormItems([
            ['信用行为类型', creditTypeDesc],
            ['行为发生原因', ruleComment],
            ['生成日期', formatServerDate(createTime)],
          ]),
        )}
      />
    </CollapsibleCard>
  );
}

/**
 * Dictionary values are converted to numbers because the comparison with `creditType` is strict.
 * Without a match the description is undefined. All preview entries share the same `resultId`, so
 * it can't serve as a key.
 */
const previewBehaviours = (scores: RuleScore[] | undefined, types: Dictionary['CreditTypeEnum']) =>
  getCreditBehavioursFromScores(scores).map(({ creditType, ruleComment }) => ({
    resultId: -1,
    createTime: new Date().toISOString(),
    creditType,
    creditTypeDesc: types.find(({ value }) => Number(value) === creditType)?.label,
    ruleComment,
  }));
