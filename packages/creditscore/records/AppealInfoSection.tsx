/*
 * Shows the appeal part of an assessment's details under its own divider title. The appeal object
 * feeds three places: the read-only rows, the attachment list, whose DTOs the rule engine hook
 * converts first, and the comment with the reason. Nothing can be edited here.
 */
import { formatServerDate } from '@pelloq/look/date';
import { StyleSheet, View } from 'react-native';
import { ReadonlyAttachmentList } from '../rules/attachments';
import { FormItemList, FormItemTitle } from '../rules/FormItemList';
import { useRuleEngine } from '../rules/useRuleEngine';
import type { AssessDetailSectionProps } from './BasicInfoSection';
import { CollapsibleCard } from './CollapsibleCard';
import { createReadOnlyFormItems } from './createReadOnlyFormItems';
import { DividerTitle } from './DividerTitle';
import { ReadonlyComment } from './ReadonlyComment';

/** Section with the details of a supplier's appeal against an assessment. */
export function AppealInfoSection({ assessDetail }: AssessDetailSectionProps) {
  const { attachmentDto2imagelist } = useRuleEngine();
  // Missing details don't hide the section: each value becomes undefined and the card still
  // renders, so the date and attachment helpers must accept undefined. Callers decide whether it
  // appears, as AssessmentDetailPage does with `appealFlag`.
  const appeal = assessDetail?.assessDetailAppealVo;

  return (
    <>
      <DividerTitle title="申诉处理" />
      <CollapsibleCard title="申诉信息">
        <FormItemList
          items={createReadOnlyFormItems([
            ['申请人', appeal?.appealUserName],
            ['申请人电话', appeal?.appealTel],
            ['申诉日期', formatServerDate(appeal?.appealDate)],
          ])}
        />
        <View style={styles.files}>
          <FormItemTitle title="证明材料" />
          <ReadonlyAttachmentList dataSource={attachmentDto2imagelist(appeal?.attachmentDtos)} style={styles.list} />
        </View>
        <ReadonlyComment must title="申诉理由" text={appeal?.appealExplain} />
      </CollapsibleCard>
    </>
  );
}

const styles = StyleSheet.create({
  files: { marginHorizontal: 15 },
  list: { marginTop: 12, marginBottom: 4 },
});
