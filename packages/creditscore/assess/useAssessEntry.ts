import { useState } from 'react';
import { isRuleFormComplete, type RuleFormState, useRuleScoring } from '../rules/useRuleScoring';
import type { RuleRow, RuleScore } from '../service/ruleRecords';
import { type AssessSelection, isPerformanceAssessment, isSameAssessmentSelection } from './selection';

export type AssessEntryData = AssessSelection &
  RuleFormState & {
    /** ID of the draft that the user is editing. */
    id?: number;
    rule?: RuleRow;
    /** Newly selected rule that is still being checked. Replaces `rule` after the check. */
    proposedRule?: RuleRow;
    explain: string;
  };

const emptyFormState: Record<keyof RuleFormState | 'proposedRule', undefined> = {
  proposedRule: undefined,
  ruleDetail: undefined,
  ruleScore: undefined,
  lastChosen: undefined,
  warning: undefined,
  retry: undefined,
  isScoring: undefined,
};

const fieldOrder = ['ruleType', 'organization', 'project', 'category', 'supplier', 'rule'] as const;
type Field = (typeof fieldOrder)[number];

/** Form state for assessing a supplier by one rule. */
export function useAssessEntry(start: AssessEntryData = { explain: '' }) {
  const [submitData, setSubmitData] = useState(start);
  const change = (changes: Partial<AssessEntryData>) => setSubmitData(last => ({ ...last, ...changes }));

  const { loadRule, changeRuleDetail } = useRuleScoring((ruleId, next) =>
    // Ignores scores that arrive after another rule has been selected.
    setSubmitData(last => (last.rule?.ruleId === ruleId ? { ...last, ...next(last) } : last)),
  );

  /** Sets a field and clears the fields after it, which depend on it. */
  const choose = <Name extends Field>(name: Name, choice: AssessEntryData[Name]) => {
    const laterFields = fieldOrder.slice(fieldOrder.indexOf(name) + 1).map(each => [each, undefined]);
    change({ ...Object.fromEntries(laterFields), ...emptyFormState, [name]: choice });
  };

  const { organization, project, category, supplier, rule } = submitData;
  const projectMust = isPerformanceAssessment(submitData);
  const isChosen = Boolean(
    submitData.ruleType && organization && category && supplier && rule && !submitData.proposedRule,
  );

  return {
    submitData,
    projectMust,
    buttonDisable: !isChosen || (projectMust && !project) || !isRuleFormComplete(submitData),
    /**
     * Sets any field except the rule, and clears the fields that depend on it. Selecting the same value again changes
     * nothing.
     */
    choose<Name extends Exclude<Field, 'rule'>>(name: Name, choice: AssessEntryData[Name]) {
      if (!isSameAssessmentSelection(submitData, { ...submitData, [name]: choice })) choose(name, choice);
    },
    proposeRule: (proposedRule?: RuleRow) => change({ proposedRule }),
    onChangeRule(chosen: RuleRow) {
      choose('rule', chosen);
      void loadRule(chosen.ruleId);
    },
    onChangeRuleDetail: changeRuleDetail,
    onChangeRuleScore: (ruleScore: RuleScore[]) => change({ ruleScore, warning: undefined }),
    onChangeExplain: (explain: string) => change({ explain }),
  };
}

export type AssessEntryFormState = ReturnType<typeof useAssessEntry>;
