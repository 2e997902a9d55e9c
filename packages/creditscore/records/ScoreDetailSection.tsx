/*
 * Shows how an assessment was scored: its rule, the values entered by the purchaser, the score,
 * the attachments and the explanation. Most of this comes straight from the assessment, but the
 * entered values need the rule as well, so a hook loads that separately. The card therefore
 * renders first without those rows and gains them between the rule and the score when the rule
 * arrives.
 */
import { meaningfulText } from '@pelloq/look/text';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReadonlyAttachmentList } from '../rules/attachments';
import { calcRuleAttrValue, isEnteredByPurchaser, ruleParamDto2ruleAttr } from '../rules/attributes';
import { type FormItem, FormItemList, FormItemTitle } from '../rules/FormItemList';
import { RuleNameWithTip } from '../rules/rows';
import { useRuleEngine } from '../rules/useRuleEngine';
import type { AssessDetail } from '../service/assessments';
import type { RuleAttr } from '../service/ruleRecords';
import type { AssessDetailSectionProps } from './BasicInfoSection';
import { CollapsibleCard } from './CollapsibleCard';
import { ReadonlyComment } from './ReadonlyComment';

/** Section with the rule, entered values, score and attachments of an assessment. */
export function ScoreDetailSection({ assessDetail: detail }: AssessDetailSectionProps) {
  const { attachmentDto2imagelist, calcAttrUnit } = useRuleEngine();
  // Empty until the rule has loaded, and also if loading fails.
  const attributes = useEnteredAttributes(detail);

  const rows: FormItem[] = [
    {
      title: '评价规则',
      value: <RuleNameWithTip ruleName={detail?.ruleName} ruleComment={detail?.ruleComment} />,
    },
    ...attributes.map(attr => ({
      title: attr.attrName,
      value: `${meaningfulText(calcRuleAttrValue(attr))} ${calcAttrUnit(attr.attrUnit)}`.trim(),
    })),
    { title: '评价得分', value: detail?.score },
  ];

  return (
    <CollapsibleCard title="评分详情">
      <FormItemList items={rows} />
      <View style={styles.part}>
        <FormItemTitle title="证明材料" />
        <ReadonlyAttachmentList dataSource={attachmentDto2imagelist(detail?.attachmentDtos)} style={styles.files} />
      </View>
      <ReadonlyComment title="评价说明" text={detail?.assessExplain} />
    </CollapsibleCard>
  );
}

/**
 * Loads the attributes that the purchaser has entered. The assessment only contains their values, so their names come
 * from the rule.
 */
function useEnteredAttributes(detail?: AssessDetail) {
  const { getRuleDetail } = useRuleEngine();
  const [attributes, setAttributes] = useState<RuleAttr[]>([]);

  // As an effect event, this uses the functions of the latest render without being a dependency,
  // so the effect below doesn't run again when `getRuleDetail` changes identity.
  const read = useEffectEvent(async ({ ruleId, ruleParamDtos }: AssessDetail) => {
    const rule = await getRuleDetail(ruleId);
    return ruleParamDto2ruleAttr(rule, ruleParamDtos)?.filter(isEnteredByPurchaser) ?? [];
  });
  useEffect(() => {
    if (!detail) return;
    // Belongs to one run of the effect. The cleanup clears it when the assessment changes or the
    // section unmounts, so a slow answer for an earlier assessment can't replace newer rows.
    let isLatest = true;
    const show = (entered: RuleAttr[]) => {
      if (isLatest) setAttributes(entered);
    };
    // A failure empties the list instead of leaving rows from the previous assessment, and the
    // rest of the card stays visible.
    read(detail).then(show, () => show([]));
    return () => {
      isLatest = false;
    };
  }, [detail]);

  return attributes;
}

const styles = StyleSheet.create({
  part: { marginHorizontal: 15 },
  files: { marginTop: 12, marginBottom: 4 },
});
