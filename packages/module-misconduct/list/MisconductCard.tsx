/*
 * Summarizes a misconduct record as a card in the list, with a coloured tag for its revert status.
 * The card and its link share one press handler, so both lead to the same place. Lawsuits get
 * neither a tag nor a text in the revert status row, whatever the record contains.
 */
import { CardLink, RecordCard } from '@pelloq/records/record-card';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import type { BadBehaviorSource, BadBehaviorType, RevertStatus } from '../codes';
import { Colors } from '../colors';

/**
 * The list also passes a copy of all these fields as route parameters to the detail screens, which
 * read the number and type from it.
 */
export type MisconductRecord = {
  supBadBehaviorNo: string;
  badBehaviorType: BadBehaviorType;
  badBehaviorTypeDesc?: string;
  /**
   * Decides in the list which detail screen opens: `UPGRADE` leads to the one with the timeline.
   */
  badBehaviorSource: BadBehaviorSource;
  revertStatus?: RevertStatus;
  revertStatusDesc?: string;
  orgName?: string;
  supCategoryName?: string;
  judgeStatusDesc?: string;
  /** Time as a string that is displayed unchanged, like `revertEffectTime`. */
  judgeEffectTime?: string;
  revertEffectTime?: string;
};

type MisconductCardProps = MisconductRecord & { onPress: () => void };

/**
 * Separates the handler from the record's fields, which arrive as flat props because the list
 * spreads each item.
 */
export function MisconductCard({ onPress, ...record }: MisconductCardProps) {
  // Lawsuits can't be reverted, so they have no revert status.
  const isLawsuit = record.badBehaviorType === 'LAWSUIT';
  // Undefined suppresses the tag, which also covers other records that come without a status.
  const revertStatus = isLawsuit ? undefined : record.revertStatus;

  return (
    <RecordCard
      title={record.badBehaviorTypeDesc}
      titleLines={1}
      tag={revertStatus && <LightBgTag title={record.revertStatusDesc || '-'} {...tagColors[revertStatus]} />}
      rows={[
        ['判定组织', record.orgName],
        ['判定分类', record.supCategoryName],
        ['判定状态', record.judgeStatusDesc],
        ['生效时间', record.judgeEffectTime],
        ['解除状态', isLawsuit ? '' : record.revertStatusDesc],
        ['解除时间', record.revertEffectTime],
      ]}
      valueLines={1}
      onPress={onPress}
    >
      <CardLink title="查看详情" onPress={onPress} />
    </RecordCard>
  );
}

const pending = { color: Colors.AccentColor, alpha: 0.08 };

/**
 * The `Record` type requires an entry for each revert status, so a status added to the union fails
 * to compile until it has a colour here.
 */
const tagColors: Record<RevertStatus, { color: string; alpha: number }> = {
  REVERT_PENDING: pending,
  REVIEW_DOING: pending,
  REVIEW_REJECT: { color: Colors.DangerColor, alpha: 0.08 },
  REVERT: { color: Colors.SuccessColor, alpha: 0.1 },
};
