import { useStable } from '@pelloq/hooks';
import { useState } from 'react';
import type { RuleDetail, RuleRow, RuleScore } from '../service/ruleRecords';
import { isUploading, type Uploads, useAttachmentUpload } from './attachments';
import { isFilledIn } from './attributes';
import { chosenScore } from './score';
import { isJudged, type Judgement, useRuleScoring } from './useRuleScoring';

/** Rule of a card, with everything that the user has entered on the card. */
export type RuleEntry = Judgement & { rule: RuleRow; explain?: string };

type Cards = {
  entries: Record<number, RuleEntry>;
  /** ID of the selected rule. Only one rule can be selected. */
  tickedId?: number;
  /**
   * ID of the rule that is selected automatically once its score has been calculated. This is the rule that was edited
   * last, unless the user has selected another one since.
   */
  nextId?: number;
  /** IDs of the rules that the list has loaded, and the query that they were loaded for. */
  listed?: { queryKey: string; ids: Set<number> };
};

type OwnedFile = Uploads['dataSource'][number] & { ruleId?: number };

/** Returns the files that were attached on the card of a rule. */
export const filesOn = ({ ruleId }: RuleRow, files: OwnedFile[]) => files.filter(file => file.ruleId === ruleId);

/** Time in milliseconds to wait after the last keystroke before the score is calculated. */
const typingDelay = 500;

/** Returns the state of a card before the user has entered anything. */
export const newEntry = (rule: RuleRow): RuleEntry => ({ rule, ruleDetail: rule.selectRatingRuleVo });

/**
 * Manages the input on the cards of a list of rules. Call it in the page, because cards unmount when they are scrolled
 * out of view. Other rules may apply when `query` changes. Input for a rule is then kept, but ignored until the list
 * has loaded the rule again.
 */
export function useRuleCards(query: object) {
  const [{ entries, tickedId, nextId, listed }, setCards] = useState<Cards>({ entries: {} });
  const queryKey = JSON.stringify(query);
  const applies = (ruleId: number) => listed?.queryKey === queryKey && listed.ids.has(ruleId);
  const uploads = useAttachmentUpload();
  const files: OwnedFile[] = uploads.dataSource;

  const change = (rule: RuleRow, changes: Partial<RuleEntry>) =>
    setCards(last => {
      const entry = { ...(last.entries[rule.ruleId] ?? newEntry(rule)), ...changes };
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
  const tickedFiles = ticked ? filesOn(ticked.rule, files) : [];

  const hasInput = ({ rule, explain, ruleDetail, ruleScore }: RuleEntry) =>
    Boolean(explain || chosenScore(ruleScore)) || isFilledIn(ruleDetail?.attrs) || filesOn(rule, files).length > 0;

  return {
    /** Whether leaving the page would discard input, including input for rules that currently don't apply. */
    isEdited: ticked !== undefined || Object.values(entries).some(hasInput),
    /** Whether the user has entered something for a rule other than the given one. */
    hasOtherInput: (rule?: RuleRow) => all.some(entry => entry.rule.ruleId !== rule?.ruleId && hasInput(entry)),
    /** Rules that apply and have an entry. */
    rules: all.map(({ rule }) => rule),
    ticked: ticked && { ...ticked, files: tickedFiles },
    /**
     * Whether the selected rule can be submitted: its form is complete, and no other rule is about to be selected
     * automatically.
     */
    isComplete: ticked !== undefined && isJudged(ticked) && !isUploading(tickedFiles) && nextId === undefined,

    // Values for the cards. The functions are stable, so that typing on one card doesn't re-render the others.
    entries,
    tickedId,
    uploads,
    onAddFile: useStable((rule: RuleRow, file: OwnedFile) => {
      change(rule, {});
      uploads.onAdd({ ...file, ruleId: rule.ruleId } as OwnedFile);
    }),
    onChangeRuleItemChecked: useStable((rule: RuleRow, checked: boolean) => {
      change(rule, {});
      setCards(last => ({ ...last, tickedId: checked ? rule.ruleId : undefined, nextId: undefined }));
      const { ruleDetail, ruleScore } = entries[rule.ruleId] ?? newEntry(rule);
      // Rules without required values have no other event that starts the score calculation.
      if (checked && ruleDetail && !ruleScore) void changeRuleDetail(ruleDetail);
    }),
    onChangeRuleItemDynamicForm: useStable((rule: RuleRow, ruleDetail: RuleDetail) => {
      change(rule, { ruleDetail });
      void changeRuleDetail(ruleDetail);
    }),
    onChangeRuleItemScore: useStable((rule: RuleRow, ruleScore: RuleScore[]) =>
      change(rule, { ruleScore, warning: undefined }),
    ),
    onChangeRuleItemExplain: useStable((rule: RuleRow, explain: string) => change(rule, { explain })),

    /** Deletes everything that the user has entered for a rule. */
    remove(rule: RuleRow) {
      setCards(({ entries: { [rule.ruleId]: _, ...others }, ...last }) => ({
        ...last,
        entries: others,
        tickedId: last.tickedId === rule.ruleId ? undefined : last.tickedId,
      }));
      for (const file of filesOn(rule, files)) uploads.onDelete(file);
    },
    /** Call this with the rules that the list has loaded. */
    addListedRules: useStable((rules: RuleRow[]) =>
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

export type RuleCards = ReturnType<typeof useRuleCards>;
