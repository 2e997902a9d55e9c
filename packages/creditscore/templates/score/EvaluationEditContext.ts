import { createContext, use } from 'react';
import type { TemplateItemDefinition, TemplateRatingItem, TemplateRatingResult } from './scoreRecords';

export const SHOW_OWN_ITEMS = 1;
export const SHOW_ALL_ITEMS = 2;
/** Which items are shown: only the ones that the user may score, or all. */
export type ItemVisibility = typeof SHOW_OWN_ITEMS | typeof SHOW_ALL_ITEMS;

type EvaluationEdit = {
  detail: TemplateRatingResult;
  currentEvaluationType: ItemVisibility;
  setCurrentEvaluationType: (type: ItemVisibility) => void;
  /** All items with their current scores, including unsaved ones. */
  currentScoreItem: TemplateRatingItem[];
  setScore: (item: TemplateRatingItem, score: number) => void;
  /** Returns the template's definition of an item, or undefined if there is none. */
  getDefinition: (item: TemplateRatingItem) => TemplateItemDefinition | undefined;
  setCanSubmit: (canSubmit: boolean) => void;
  isOnlyView: boolean;
};

/** Provides the evaluation that the user is scoring to the components of its screen. */
export const EvaluationEditContext = createContext<EvaluationEdit | undefined>(undefined);

export function useEvaluationEditPage() {
  const page = use(EvaluationEditContext);
  if (!page) throw new Error('`useEvaluationEditPage` must be called within an `EvaluationEditContext`.');

  return {
    ...page,
    evaluationTotalScore: sumScores(page.currentScoreItem.map(({ weight }) => weight)),
    currentScore: sumScores(page.currentScoreItem.map(({ score }) => score)),
  };
}

const sumScores = (marks: TemplateRatingItem['score'][]) => marks.reduce<number>((sum, mark) => sum + (mark ?? 0), 0);
