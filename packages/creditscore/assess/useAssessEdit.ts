import { useEffect, useEffectEvent, useState } from 'react';
import { useAttachmentUpload } from '../rules/attachments';
import { useRuleEngine } from '../rules/useRuleEngine';
import { isJudged, type Judgement, useRuleScoring } from '../rules/useRuleScoring';
import type { AssessDetail } from '../service/assessments';
import type { RuleScore } from '../service/ruleRecords';

type AssessEditData = Judgement & { explain: string };

/** A stored assessment to be scored anew by its own rule, beginning with what was entered last. */
export function useAssessEdit(detail: AssessDetail) {
  const { assessDetail2RuleDetailAndRuleScore, attachmentDto2imagelist } = useRuleEngine();
  const uploads = useAttachmentUpload();
  const [submitData, setSubmitData] = useState<AssessEditData>({ explain: detail.assessExplain ?? '' });
  const change = (changes: Partial<AssessEditData>) => setSubmitData(last => ({ ...last, ...changes }));
  const { changeRuleDetail } = useRuleScoring((_ruleId, changes) => change(changes));

  async function backfill() {
    change({ warning: undefined, retry: undefined, isScoring: true });
    const judgement = await assessDetail2RuleDetailAndRuleScore(detail).catch(() => ({
      warning: '评价规则加载失败',
      retry: () => void backfill(),
    }));
    change({ ...judgement, isScoring: false });
  }

  const start = useEffectEvent(() => {
    void backfill();
    attachmentDto2imagelist(detail.attachmentDtos).forEach(uploads.onAdd);
  });
  useEffect(() => start(), []);

  return {
    submitData,
    uploads,
    buttonDisable: !isJudged(submitData),
    onChangeRuleDetail: changeRuleDetail,
    onChangeRuleScore: (ruleScore: RuleScore[]) => change({ ruleScore, warning: undefined }),
    onChangeExplain: (explain: string) => change({ explain }),
  };
}
