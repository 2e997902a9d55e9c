import { useRef } from 'react';
import type { RuleDetail, RuleScore } from '../service/ruleRecords';
import { verificationRuleAttr } from './attributes';
import { getSelectedScore, restoreSelectedScore, verificationRuleSocre } from './score';
import { NO_SCORE_MESSAGE, useRuleEngine } from './useRuleEngine';

/** Form state of a rule: the entered values and the score calculated from them. */
export type RuleFormState = {
  ruleDetail?: RuleDetail;
  ruleScore?: RuleScore[];
  /**
   * Last score that the user has selected or entered. Applied to newly calculated scores if the rule still allows it.
   */
  lastChosen?: string;
  /** Message that explains why there is no score. */
  warning?: string;
  /** Repeats the request that failed, either to load the rule or to calculate its score. */
  retry?: () => void;
  /** Whether the score for the latest values is still being calculated. */
  isScoring?: boolean;
};

/** Whether the form is complete: all required values are entered, and there is a valid score for them. */
export const isRuleFormComplete = ({ ruleDetail, ruleScore, isScoring }: RuleFormState) =>
  !isScoring && ruleDetail !== undefined && verificationRuleAttr(ruleDetail.attrs) && verificationRuleSocre(ruleScore);

/**
 * Returns functions that load a rule and calculate its score. They report each change by calling `update` with the
 * rule's ID and a function that converts the rule's old form state to the new one. Scores for outdated values are
 * ignored. `delay` is the time in milliseconds to wait for further typing before a calculation.
 */
export function useRuleScoring(
  update: (ruleId: number, next: (last: RuleFormState) => RuleFormState) => void,
  delay = 0,
) {
  const { getRuleDetail, calculateRule } = useRuleEngine();
  const latestRequests = useRef(new Map<number, symbol>());
  const change = (ruleId: number, changes: RuleFormState) => update(ruleId, last => ({ ...last, ...changes }));

  function startRequest(ruleId: number) {
    const request = Symbol();
    latestRequests.current.set(ruleId, request);
    return () => latestRequests.current.get(ruleId) === request;
  }

  async function changeRuleDetail(ruleDetail: RuleDetail) {
    const { id, attrs } = ruleDetail;
    const isLatest = startRequest(id);
    const isComplete = verificationRuleAttr(attrs);
    change(id, { ruleDetail, isScoring: isComplete });
    if (!isComplete) return;

    if (delay > 0) await new Promise(resolve => setTimeout(resolve, delay));
    if (!isLatest()) return;
    const result = await calculateRule(id, attrs).then(
      (ruleScore): RuleFormState => ({
        ruleScore,
        warning: ruleScore ? undefined : NO_SCORE_MESSAGE,
        retry: undefined,
      }),
      (): RuleFormState => ({
        ruleScore: undefined,
        warning: '得分计算失败',
        retry: () => void changeRuleDetail(ruleDetail),
      }),
    );
    if (!isLatest()) return;
    update(id, last => {
      const lastChosen = getSelectedScore(last.ruleScore) ?? last.lastChosen;
      const ruleScore = result.ruleScore && restoreSelectedScore(result.ruleScore, lastChosen);
      return { ...last, ...result, ruleScore, lastChosen, isScoring: false };
    });
  }

  async function loadRule(ruleId: number) {
    const isLatest = startRequest(ruleId);
    change(ruleId, { isScoring: true, warning: undefined, retry: undefined });
    try {
      const ruleDetail = await getRuleDetail(ruleId);
      if (isLatest()) await changeRuleDetail(ruleDetail);
    } catch {
      const failure = { warning: '评价规则加载失败', retry: () => void loadRule(ruleId) };
      if (isLatest()) change(ruleId, { ...failure, isScoring: false });
    }
  }

  return { loadRule, changeRuleDetail };
}
