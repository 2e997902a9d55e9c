import { useStable } from '@pelloq/hooks';
import { useState } from 'react';
import type { RuleDetail, RuleRow, RuleScore } from '../service/ruleRecords';
import { isUploading, type Uploads, useAttachmentUpload } from './attachments';
import { isFilledIn } from './attributes';
import { chosenScore } from './score';
import { isJudged, type Judgement, useRuleScoring } from './useRuleScoring';

/** What was entered on a card. */
export type RuleEntry = Judgement & { rule: RuleRow; explain?: string };

type Cards = {
  entries: Record<number, RuleEntry>;
  /** The rule that is ticked: at most one. */
  tickedId?: number;
  /** The one that its score will tick: the rule filled in last, unless the user has ticked another since. */
  nextId?: number;
  /** The rules that have been listed, and the subject for which they were. */
  listed?: { subject: string; ids: Set<number> };
};

type OwnedFile = Uploads['dataSource'][number] & { ruleId?: number };

/** Those of all files that are on the card of a rule. */
export const filesOn = ({ ruleId }: RuleRow, files: OwnedFile[]) => files.filter(file => file.ruleId === ruleId);

/** Milliseconds without a further change after which what was typed is scored. */
const typingPause = 500;

/** What a card holds before anything has been entered. */
export const newEntry = (rule: RuleRow): RuleEntry => ({ rule, ruleDetail: rule.selectRatingRuleVo });

/**
 * What is entered on the cards of a list of rules. It belongs to the page: cards come and go while the list is scrolled,
 * and further pages bring more of them. For another `query` other rules may apply: an entry stays, but counts for nothing
 * until its rule is listed again.
 */
export function useRuleCards(query: object) {
  const [{ entries, tickedId, nextId, listed }, setCards] = useState<Cards>({ entries: {} });
  const subject = JSON.stringify(query);
  const applies = (ruleId: number) => listed?.subject === subject && listed.ids.has(ruleId);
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
        // The score may come after the rules were exchanged for others.
        if (!before) return last;
        const entry = { ...before, ...next(before) };
        const changed = { ...last, entries: { ...last.entries, [ruleId]: entry } };
        if (entry.isScoring) return { ...changed, nextId: ruleId };
        if (ruleId !== last.nextId) return changed;
        const isScored = entry.ruleScore && entry.ruleScore !== before.ruleScore;
        return { ...changed, nextId: undefined, tickedId: isScored ? ruleId : last.tickedId };
      }),
    typingPause,
  );

  const all = Object.values(entries).filter(({ rule }) => applies(rule.ruleId));
  const ticked = all.find(({ rule }) => rule.ruleId === tickedId);
  const tickedFiles = ticked ? filesOn(ticked.rule, files) : [];

  const isFilled = ({ rule, explain, ruleDetail, ruleScore }: RuleEntry) =>
    Boolean(explain || chosenScore(ruleScore)) || isFilledIn(ruleDetail?.attrs) || filesOn(rule, files).length > 0;

  return {
    /** Whether anything would be lost, be it for rules that don't apply for now. */
    isEdited: ticked !== undefined || Object.values(entries).some(isFilled),
    /** Whether something has been entered for other rules than this one. */
    isEditedBeside: (rule?: RuleRow) => all.some(entry => entry.rule.ruleId !== rule?.ruleId && isFilled(entry)),
    /** Those with an entry, of all that apply. */
    rules: all.map(({ rule }) => rule),
    ticked: ticked && { ...ticked, files: tickedFiles },
    /** Whether a rule is ticked and everything for it is there, and no score to come will tick another one. */
    isComplete: ticked !== undefined && isJudged(ticked) && !isUploading(tickedFiles) && nextId === undefined,

    // For the cards. The functions stay the same, so that a letter on one card draws no other one.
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
      // A rule that asks for nothing has nothing else to start its score.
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

    /** Takes away what was entered for one rule. */
    remove(rule: RuleRow) {
      setCards(({ entries: { [rule.ruleId]: _, ...others }, ...last }) => ({
        ...last,
        entries: others,
        tickedId: last.tickedId === rule.ruleId ? undefined : last.tickedId,
      }));
      for (const file of filesOn(rule, files)) uploads.onDelete(file);
    },
    /** To be called with the rules that the list shows. */
    list: useStable((rules: RuleRow[]) =>
      setCards(last => {
        const known = last.listed?.subject === subject ? last.listed.ids : [];
        return { ...last, listed: { subject, ids: new Set([...known, ...rules.map(({ ruleId }) => ruleId)]) } };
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
