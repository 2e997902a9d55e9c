import { useRef } from 'react';
import type { RuleDetail, RuleScore } from '../service/ruleRecords';
import { verificationRuleAttr } from './attributes';
import { chosenScore, keepChosen, verificationRuleSocre } from './score';
import { NO_SCORE, useRuleEngine } from './useRuleEngine';

/** How a rule judges: what was entered for it, and the score that this gave. */
export type Judgement = {
  ruleDetail?: RuleDetail;
  ruleScore?: RuleScore[];
  /** What was chosen or typed as the score last, for when there is one again that leaves it open. */
  lastChosen?: string;
  /** Why there is no score. */
  warning?: string;
  /** Asks again for what failed. */
  retry?: () => void;
  /** Whether the score for what was entered last is still to come. */
  isScoring?: boolean;
};

/** Whether nothing is left to enter, to choose or to wait for. */
export const isJudged = ({ ruleDetail, ruleScore, isScoring }: Judgement) =>
  !isScoring && ruleDetail !== undefined && verificationRuleAttr(ruleDetail.attrs) && verificationRuleSocre(ruleScore);

/**
 * Loads rules and has them scored. `update` is given the rule's id and how its judgement changes; of several answers for
 * one rule only that to the latest values counts. `delay` is how long to wait for further typing, in milliseconds.
 */
export function useRuleScoring(update: (ruleId: number, next: (last: Judgement) => Judgement) => void, delay = 0) {
  const { getRuleDetail, calculateRule } = useRuleEngine();
  const turns = useRef(new Map<number, symbol>());
  const change = (ruleId: number, changes: Judgement) => update(ruleId, last => ({ ...last, ...changes }));

  function takeTurn(ruleId: number) {
    const turn = Symbol();
    turns.current.set(ruleId, turn);
    return () => turns.current.get(ruleId) === turn;
  }

  async function changeRuleDetail(ruleDetail: RuleDetail) {
    const { id, attrs } = ruleDetail;
    const isLatest = takeTurn(id);
    const isComplete = verificationRuleAttr(attrs);
    change(id, { ruleDetail, isScoring: isComplete });
    if (!isComplete) return;

    if (delay > 0) await new Promise(resolve => setTimeout(resolve, delay));
    if (!isLatest()) return;
    const result = await calculateRule(id, attrs).then(
      (ruleScore): Judgement => ({ ruleScore, warning: ruleScore ? undefined : NO_SCORE, retry: undefined }),
      (): Judgement => ({
        ruleScore: undefined,
        warning: '得分计算失败',
        retry: () => void changeRuleDetail(ruleDetail),
      }),
    );
    if (!isLatest()) return;
    update(id, last => {
      const lastChosen = chosenScore(last.ruleScore) ?? last.lastChosen;
      const ruleScore = result.ruleScore && keepChosen(result.ruleScore, lastChosen);
      return { ...last, ...result, ruleScore, lastChosen, isScoring: false };
    });
  }

  async function loadRule(ruleId: number) {
    const isLatest = takeTurn(ruleId);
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
