/*
 * Loads a stored assessment into form state on mount and turns later input into state changes.
 * Handlers for the user's input are wrapped to set isEdited as well, while the initial loading
 * goes around that wrapper.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useAttachmentUpload } from '../rules/attachments';
import { useRuleEngine } from '../rules/useRuleEngine';
import { isRuleFormComplete, type RuleFormState, useRuleScoring } from '../rules/useRuleScoring';
import type { AssessDetail } from '../service/assessments';
import type { RuleScore } from '../service/ruleRecords';

type AssessEditData = RuleFormState & { explain: string };

/** Form state for changing the score of a stored assessment. Starts with the stored values. */
export function useAssessEdit(detail: AssessDetail) {
  const { assessDetail2RuleDetailAndRuleScore, attachmentDto2imagelist } = useRuleEngine();
  const uploads = useAttachmentUpload();
  const [submitData, setSubmitData] = useState<AssessEditData>({ explain: detail.assessExplain ?? '' });
  const change = (changes: Partial<AssessEditData>) => setSubmitData(last => ({ ...last, ...changes }));
  const [isEdited, setEdited] = useState(false);
  // The rule ID can be ignored because this form stays with the one rule of `detail`.
  const { changeRuleDetail } = useRuleScoring((_ruleId, next) => setSubmitData(last => ({ ...last, ...next(last) })));

  async function backfill() {
    change({ warning: undefined, retry: undefined, isScoring: true });
    // A failure becomes form state with a warning and a retry, so the line after it runs either
    // way and ends isScoring.
    const formState = await assessDetail2RuleDetailAndRuleScore(detail).catch(() => ({
      warning: '评价规则加载失败',
      retry: () => void backfill(),
    }));
    change({ ...formState, isScoring: false });
  }

  const start = useEffectEvent(() => {
    void backfill();
    // Uses the plain onAdd, since stored attachments must not count as an edit.
    attachmentDto2imagelist(detail.attachmentDtos).forEach(uploads.onAdd);
  });
  // The effect event reads current values without being a dependency, so the backfill runs on
  // mount and doesn't overwrite later input.
  useEffect(() => start(), []);

  const markEdited =
    <Entered>(enter: (entered: Entered) => unknown) =>
    (entered: Entered) => {
      setEdited(true);
      enter(entered);
    };

  return {
    submitData,
    uploads: { ...uploads, onAdd: markEdited(uploads.onAdd), onDelete: markEdited(uploads.onDelete) },
    isEdited,
    buttonDisable: !isRuleFormComplete(submitData),
    onChangeRuleDetail: markEdited(changeRuleDetail),
    onChangeRuleScore: markEdited((ruleScore: RuleScore[]) => change({ ruleScore, warning: undefined })),
    onChangeExplain: markEdited((explain: string) => change({ explain })),
  };
}
