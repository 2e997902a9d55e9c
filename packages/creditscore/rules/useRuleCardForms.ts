import { useStableCallback } from '@pelloq/hooks';
import { useState } from 'react';
import type { RuleDetail, RuleRow, RuleScore } from '../service/ruleRecords';
import { isUploading, type Uploads, useAttachmentUpload } from './attachments';
import { hasPurchaserInput } from './attributes';
import { getSelectedScore } from './score';
import { isRuleFormComplete, type RuleFormState, useRuleScoring } from './useRuleScoring';

/** Rule with everything that the user has entered on its card. */
export type RuleCardState = RuleFormState & { rule: RuleRow; explain?: string };

type Cards = {
  entries: Record<number, RuleCardState>;
  /** ID of the selected rule. Only one rule can be selected. */
  tickedId?: number;
  /**
   * ID of the rule that the user has edited last, while its score is being calculated. The rule is selected
   * automatically when the score arrives, unless the user selects another rule before.
   */
  nextId?: number;
  /** IDs of the rules that the list has loaded, and the query that they were loaded for. */
  listed?: { queryKey: string; ids: Set<number> };
};

type OwnedFile = Uploads['dataSource'][number] & { ruleId?: number };

/** Returns the files that were attached on the card of a rule. */
export const getRuleFiles = ({ ruleId }: RuleRow, files: OwnedFile[]) => files.filter(file => file.ruleId === ruleId);

/** Time in milliseconds to wait after the last keystroke before the score is calculated. */
const typingDelay = 500;

/** Returns the initial state of a rule's card. */
export const createRuleCardState = (rule: RuleRow): RuleCardState => ({ rule, ruleDetail: rule.selectRatingRuleVo });

/**
 * Stores the user's input on the cards of a rule list. Call this hook in the page and not in the cards, because cards
 * unmount when they are scrolled out of view. When `query` changes, the input is kept, but input for a rule is ignored
 * until the reloaded list contains the rule.
 */
export function useRuleCardForms(query: object) {
  const [{ entries, tickedId, nextId, listed }, setCards] = useState<Cards>({ entries: {} });
  const queryKey = JSON.stringify(query);
  const applies = (ruleId: number) => listed?.queryKey === queryKey && listed.ids.has(ruleId);
  const uploads = useAttachmentUpload();
  const files: OwnedFile[] = uploads.dataSource;

  const change = (rule: RuleRow, changes: Partial<RuleCardState>) =>
    setCards(last => {
      const entry = { ...(last.entries[rule.ruleId] ?? createRuleCardState(rule)), ...changes };
      return { ...last, entries: { ...last.entries, [rule.ruleId]: entry } };
    });

  const { changeRuleDetail } = useRuleScoring(
    (ruleId, next) =>
      setCards(last => {
        const before = last.entries[ruleId];
        // The score may arrive after the rule's entry has been removed.
        if (!before) return last;
        const entry = { ...before, ...next(before) };
        const changed = { ...last, entries: { ...last.entries, [ruleId]: entry } };
        if (entry.isScoring) return { ...changed, nextId: ruleId };
        if (ruleId !== last.nextId) return changed;
        const isScored = entry.ruleScore && entry.ruleScore !== before.ruleScore;
        return { ...changed, nextId: undefined, tickedId: isScored ? ruleId : last.tickedId };
      }),
    typingDelay,
  );

  const all = Object.values(entries).filter(({ rule }) => applies(rule.ruleId));
  const ticked = all.find(({ rule }) => rule.ruleId === tickedId);
  const tickedFiles = ticked ? getRuleFiles(ticked.rule, files) : [];

  const hasInput = ({ rule, explain, ruleDetail, ruleScore }: RuleCardState) =>
    Boolean(explain || getSelectedScore(ruleScore)) ||
    hasPurchaserInput(ruleDetail?.attrs) ||
    getRuleFiles(rule, files).length > 0;

  return {
    /** Whether the page has unsaved input, including input for rules that don't match the current query. */
    isEdited: ticked !== undefined || Object.values(entries).some(hasInput),
    /** Whether the user has entered something for a rule other than the given one. */
    hasOtherInput: (rule?: RuleRow) => all.some(entry => entry.rule.ruleId !== rule?.ruleId && hasInput(entry)),
    /** Rules that match the current query and whose cards the user has edited or selected. */
    rules: all.map(({ rule }) => rule),
    ticked: ticked && { ...ticked, files: tickedFiles },
    /**
     * Whether the selected rule can be submitted: its form is complete, its files are uploaded, and no other rule is
     * about to be selected automatically.
     */
    isComplete: ticked !== undefined && isRuleFormComplete(ticked) && !isUploading(tickedFiles) && nextId === undefined,

    // The following values are for the cards. The functions are stable, so that typing on one card doesn't re-render
    // the others.
    entries,
    tickedId,
    uploads,
    onAddFile: useStableCallback((rule: RuleRow, file: OwnedFile) => {
      change(rule, {});
      uploads.onAdd({ ...file, ruleId: rule.ruleId } as OwnedFile);
    }),
    onChangeRuleItemChecked: useStableCallback((rule: RuleRow, checked: boolean) => {
      change(rule, {});
      setCards(last => ({ ...last, tickedId: checked ? rule.ruleId : undefined, nextId: undefined }));
      const { ruleDetail, ruleScore } = entries[rule.ruleId] ?? createRuleCardState(rule);
      // Calculates the score when the rule is selected, because a rule without required values may never get any input
      // that would start the calculation.
      if (checked && ruleDetail && !ruleScore) void changeRuleDetail(ruleDetail);
    }),
    onChangeRuleItemDynamicForm: useStableCallback((rule: RuleRow, ruleDetail: RuleDetail) => {
      change(rule, { ruleDetail });
      void changeRuleDetail(ruleDetail);
    }),
    onChangeRuleItemScore: useStableCallback((rule: RuleRow, ruleScore: RuleScore[]) =>
      change(rule, { ruleScore, warning: undefined }),
    ),
    onChangeRuleItemExplain: useStableCallback((rule: RuleRow, explain: string) => change(rule, { explain })),

    /** Deletes everything that the user has entered for a rule. */
    remove(rule: RuleRow) {
      setCards(({ entries: { [rule.ruleId]: _, ...others }, ...last }) => ({
        ...last,
        entries: others,
        tickedId: last.tickedId === rule.ruleId ? undefined : last.tickedId,
      }));
      for (const file of getRuleFiles(rule, files)) uploads.onDelete(file);
    },
    /** Remembers which rules the list has loaded. Input for other rules is ignored. */
    addListedRules: useStableCallback((rules: RuleRow[]) =>
      setCards(last => {
        const known = last.listed?.queryKey === queryKey ? last.listed.ids : [];
        return { ...last, listed: { queryKey, ids: new Set([...known, ...rules.map(({ ruleId }) => ruleId)]) } };
      }),
    ),
    untick: () => setCards(last => ({ ...last, tickedId: undefined, nextId: undefined })),
    clear() {
      setCards({ entries: {} });
      for (const file of files) uploads.onDelete(file);
    },
  };
}

export type RuleCardForms = ReturnType<typeof useRuleCardForms>;
