import { useState } from 'react';
import { isJudged, type Judgement, useRuleScoring } from '../rules/useRuleScoring';
import type { RuleRow, RuleScore } from '../service/ruleRecords';
import { isPerformance, isSameSubject, type Selection } from './selection';

export type AssessEntryData = Selection &
  Judgement & {
    /** The draft that is edited. */
    id?: number;
    rule?: RuleRow;
    /** A rule to follow in place of `rule`, if a check lets it pass. */
    proposed?: RuleRow;
    explain: string;
  };

const noJudgement: Record<keyof Judgement | 'proposed', undefined> = {
  proposed: undefined,
  ruleDetail: undefined,
  ruleScore: undefined,
  lastChosen: undefined,
  warning: undefined,
  retry: undefined,
  isScoring: undefined,
};

const choices = ['ruleType', 'organization', 'project', 'category', 'supplier', 'rule'] as const;
type Choice = (typeof choices)[number];

/** One assessment by one rule, from the choice of its subject to its score. */
export function useAssessEntry(start: AssessEntryData = { explain: '' }) {
  const [submitData, setSubmitData] = useState(start);
  const change = (changes: Partial<AssessEntryData>) => setSubmitData(last => ({ ...last, ...changes }));

  const { loadRule, changeRuleDetail } = useRuleScoring((ruleId, next) =>
    // An answer may come after another rule was chosen.
    setSubmitData(last => (last.rule?.ruleId === ruleId ? { ...last, ...next(last) } : last)),
  );

  /** What was chosen after it belonged to the choice before. */
  const choose = <Name extends Choice>(name: Name, choice: AssessEntryData[Name]) => {
    const later = choices.slice(choices.indexOf(name) + 1).map(each => [each, undefined]);
    change({ ...Object.fromEntries(later), ...noJudgement, [name]: choice });
  };

  const { organization, project, category, supplier, rule } = submitData;
  const projectMust = isPerformance(submitData);
  const isChosen = Boolean(submitData.ruleType && organization && category && supplier && rule && !submitData.proposed);

  return {
    submitData,
    projectMust,
    buttonDisable: !isChosen || (projectMust && !project) || !isJudged(submitData),
    /** For every choice but the rule. The same one again takes nothing away. */
    choose<Name extends Exclude<Choice, 'rule'>>(name: Name, choice: AssessEntryData[Name]) {
      if (!isSameSubject(submitData, { ...submitData, [name]: choice })) choose(name, choice);
    },
    proposeRule: (proposed?: RuleRow) => change({ proposed }),
    onChangeRule(chosen: RuleRow) {
      choose('rule', chosen);
      void loadRule(chosen.ruleId);
    },
    onChangeRuleDetail: changeRuleDetail,
    onChangeRuleScore: (ruleScore: RuleScore[]) => change({ ruleScore, warning: undefined }),
    onChangeExplain: (explain: string) => change({ explain }),
  };
}

export type AssessEntry = ReturnType<typeof useAssessEntry>;
