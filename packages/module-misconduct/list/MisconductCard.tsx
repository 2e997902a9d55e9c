import { DivideBorderStyles } from '@pelloq/business/look';
import { TitleValueRow } from '@pelloq/business/title-value-row';
import { Icon } from '@pelloq/ui-kit/icon';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import type { BadBehaviorSource, BadBehaviorType, RevertStatus } from '../codes';
import { Colors } from '../colors';

export type MisconductRecord = {
  supBadBehaviorNo: string;
  badBehaviorType: BadBehaviorType;
  badBehaviorTypeDesc?: string;
  badBehaviorSource: BadBehaviorSource;
  revertStatus?: RevertStatus;
  revertStatusDesc?: string;
  orgName?: string;
  supCategoryName?: string;
  judgeStatusDesc?: string;
  /** Times are shown as they come. */
  judgeEffectTime?: string;
  revertEffectTime?: string;
};

type MisconductCardProps = MisconductRecord & { onPress: () => void };

export function MisconductCard({ onPress, ...record }: MisconductCardProps) {
  // Nobody reverts a lawsuit.
  const revertStatus = record.badBehaviorType === 'LAWSUIT' ? undefined : record.revertStatus;
  const rows = [
    ['判定组织', record.orgName],
    ['判定分类', record.supCategoryName],
    ['判定状态', record.judgeStatusDesc],
    ['生效时间', record.judgeEffectTime],
    ['解除状态', record.badBehaviorType === 'LAWSUIT' ? '' : record.revertStatusDesc],
    ['解除时间', record.revertEffectTime],
  ];

  return (
    <Touchable onPress={onPress} style={styles.card}>
      <View style={styles.heading}>
        <Text numberOfLines={1} style={styles.type}>
          {record.badBehaviorTypeDesc || '-'}
        </Text>
        {revertStatus && <LightBgTag title={record.revertStatusDesc || '-'} {...tagColors[revertStatus]} />}
      </View>
      {rows.map(([title, value]) => (
        <TitleValueRow
          key={title}
          title={title}
          value={value}
          empty="-"
          titleStyle={styles.title}
          valueStyle={styles.value}
        />
      ))}
      <View style={[styles.more, DivideBorderStyles.top]}>
        <Text style={styles.moreText}>查看详情</Text>
        <Icon name="icnavigation_arrow_right" size={12} color={Colors.PlaceholderTextColor} />
      </View>
    </Touchable>
  );
}

const waiting = { color: Colors.AccentColor, alpha: 0.08 };

const tagColors: Record<RevertStatus, { color: string; alpha: number }> = {
  REVERT_PENDING: waiting,
  REVIEW_DOING: waiting,
  REVIEW_REJECT: { color: Colors.DangerColor, alpha: 0.08 },
  REVERT: { color: Colors.SuccessColor, alpha: 0.1 },
};

const styles = StyleSheet.create({
  card: { gap: 7, padding: 14, paddingBottom: 0, borderRadius: 8, backgroundColor: Colors.White },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, marginBottom: 2 },
  type: { flexShrink: 1, fontSize: 15, lineHeight: 22, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  title: { width: 56, marginRight: 12, fontSize: 13, lineHeight: 19 },
  value: { fontSize: 13, lineHeight: 19 },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 44, marginTop: 5 },
  moreText: { fontSize: 13, color: Colors.PrimaryFontColor },
});
