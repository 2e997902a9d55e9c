import { createContext, use } from 'react';
import type { TemplateItemDefinition, TemplateRatingItem, TemplateRatingResult } from './scoreRecords';

export const OWN_ITEMS = 1;
export const ALL_ITEMS = 2;
/** Which items show: those that the user may score, or all. */
export type ShownItems = typeof OWN_ITEMS | typeof ALL_ITEMS;

type EvaluationEdit = {
  detail: TemplateRatingResult;
  currentEvaluationType: ShownItems;
  setCurrentEvaluationType: (type: ShownItems) => void;
  /** All items with their scores as they are now. */
  currentScoreItem: TemplateRatingItem[];
  setScore: (item: TemplateRatingItem, score: number) => void;
  /** What the template says of an item; nothing until it has come. */
  definitionOf: (item: TemplateRatingItem) => TemplateItemDefinition | undefined;
  setCanSubmit: (canSubmit: boolean) => void;
  isOnlyView: boolean;
};

/** The evaluation that is being scored, for the parts of its screen. */
export const EvaluationEditContext = createContext<EvaluationEdit | undefined>(undefined);

export function useEvaluationEditPage() {
  const page = use(EvaluationEditContext);
  if (!page) throw new Error('An evaluation is scored within its EvaluationEditContext.');

  return {
    ...page,
    evaluationTotalScore: sumOf(page.currentScoreItem.map(({ weight }) => weight)),
    currentScore: sumOf(page.currentScoreItem.map(({ score }) => score)),
  };
}

const sumOf = (marks: TemplateRatingItem['score'][]) => marks.reduce<number>((sum, mark) => sum + (mark ?? 0), 0);
