import { useState } from 'react';
import type { RuleDetail, RuleRow, RuleScore } from '../service/ruleRecords';
import { isUploading, type Uploads, useAttachmentUpload } from './attachments';
import { isJudged, type Judgement, useRuleScoring } from './useRuleScoring';

/** What was entered on a card. */
export type RuleEntry = Judgement & { rule: RuleRow; checked?: boolean; explain?: string };

type Entries = Record<number, RuleEntry>;
type OwnedFile = Uploads['dataSource'][number] & { ruleId?: number };

/** Milliseconds without a further change after which what was typed is scored. */
const typingPause = 500;

function change(entries: Entries, rule: RuleRow, changes: Partial<RuleEntry>): Entries {
  const { ruleId } = rule;
  const last = entries[ruleId] ?? { rule, ruleDetail: rule.selectRatingRuleVo };
  return { ...entries, [ruleId]: { ...last, ...changes } };
}

/** At most one card is ticked. */
function tick(entries: Entries, rule: RuleRow, checked: boolean) {
  const unticked = Object.values(entries).map(entry => [entry.rule.ruleId, { ...entry, checked: false }]);
  return change(Object.fromEntries(unticked), rule, { checked });
}

/**
 * What is entered on the cards of a list of rules. It belongs to the page: cards come and go while the list is scrolled,
 * and further pages bring more of them.
 */
export function useRuleCards() {
  const [entries, setEntries] = useState<Entries>({});
  const uploads = useAttachmentUpload();
  const files: OwnedFile[] = uploads.dataSource;
  const filesOf = (ruleId: number) => files.filter(file => file.ruleId === ruleId);

  const { changeRuleDetail } = useRuleScoring(
    (ruleId, changes) =>
      setEntries(last => {
        const rule = last[ruleId]?.rule;
        // The score may come after the rules were exchanged for others.
        if (!rule) return last;
        const changed = change(last, rule, changes);
        return changes.ruleScore ? tick(changed, rule, true) : changed;
      }),
    typingPause,
  );

  const all = Object.values(entries);
  const ticked = all.find(({ checked }) => checked);
  const tickedFiles = ticked ? filesOf(ticked.rule.ruleId) : [];

  return {
    isEdited: all.length > 0,
    /** Those with an entry. */
    rules: all.map(({ rule }) => rule),
    ticked: ticked && { ...ticked, files: tickedFiles },
    /** Whether a rule is ticked and everything for it is there. A score to come could tick another one. */
    isComplete:
      ticked !== undefined && isJudged(ticked) && !isUploading(tickedFiles) && !all.some(({ isScoring }) => isScoring),

    entryOf: (rule: RuleRow): RuleEntry => entries[rule.ruleId] ?? { rule, ruleDetail: rule.selectRatingRuleVo },
    uploadsOf: (rule: RuleRow): Uploads => ({
      ...uploads,
      dataSource: filesOf(rule.ruleId),
      onAdd(file) {
        setEntries(last => change(last, rule, {}));
        uploads.onAdd({ ...file, ruleId: rule.ruleId } as OwnedFile);
      },
    }),

    onChangeRuleItemChecked(rule: RuleRow, checked: boolean) {
      setEntries(last => tick(last, rule, checked));
      const { ruleDetail, ruleScore } = entries[rule.ruleId] ?? { ruleDetail: rule.selectRatingRuleVo };
      // A rule that asks for nothing has nothing else to start its score.
      if (checked && ruleDetail && !ruleScore) void changeRuleDetail(ruleDetail);
    },
    onChangeRuleItemDynamicForm(rule: RuleRow, ruleDetail: RuleDetail) {
      setEntries(last => change(last, rule, { ruleDetail }));
      void changeRuleDetail(ruleDetail);
    },
    onChangeRuleItemScore: (rule: RuleRow, ruleScore: RuleScore[]) =>
      setEntries(last => change(last, rule, { ruleScore, warning: undefined })),
    onChangeRuleItemExplain: (rule: RuleRow, explain: string) => setEntries(last => change(last, rule, { explain })),

    /** For other rules. */
    clear() {
      setEntries({});
      for (const file of files) uploads.onDelete(file);
    },
  };
}

export type RuleCards = ReturnType<typeof useRuleCards>;
