import { Colors, DivideBorderStyles } from '@pelloq/business/look';
import { TagRow } from '@pelloq/business/tag-row';
import { TitleValueRow } from '@pelloq/business/title-value-row';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { ClosingTime } from '../ClosingTime';
import { getProcurementTypeText, getStatusName } from '../codes';
import { deadlineOf, formatTime } from '../tender';
import type { CollectedTender } from './useCollectedTenderPaging';

type CollectedTenderCardProps = {
  data: CollectedTender;
  onPress: () => void;
  /** Without it the card has no button for it. */
  onCancelCollect?: () => void;
};

export function CollectedTenderCard({ data, onPress, onCancelCollect }: CollectedTenderCardProps) {
  return (
    <View style={styles.card}>
      <Touchable onPress={onPress} style={styles.content}>
        <Text numberOfLines={2} style={styles.name}>
          {data.name}
        </Text>
        <TitleValueRow {...line} title="招标企业：" value={data.tenderCompanyName} />
        <TitleValueRow {...line} title="招标编号：" value={data.code} />
        <TitleValueRow {...line} title="项目状态：" value={getStatusName(data.status)} />
        <TitleValueRow {...line} title="截止时间：" value={formatTime(deadlineOf(data).time)} />
        <View style={styles.bottom}>
          <TagRow names={[getProcurementTypeText(data.type), data.area ?? '']} color={Colors.PrimaryColor} />
          <View style={styles.closing}>
            <ClosingTime tender={data} needFullTime />
          </View>
        </View>
      </Touchable>
      {onCancelCollect && (
        <Touchable onPress={onCancelCollect} style={[styles.cancel, DivideBorderStyles.top]}>
          <Text style={styles.cancelText}>取消收藏</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: 8, backgroundColor: Colors.White },
  content: { padding: 14, gap: 7 },
  name: { marginBottom: 2, fontSize: 15, lineHeight: 22, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  line: { fontSize: 13, lineHeight: 19, color: Colors.PrimaryFontColor },
  label: { width: 'auto', marginRight: 0, fontSize: 13, lineHeight: 19, color: Colors.PlaceholderTextColor },
  bottom: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 2 },
  closing: { marginLeft: 'auto' },
  cancel: { alignItems: 'center', marginHorizontal: 14, paddingVertical: 12 },
  cancelText: { fontSize: 14, color: Colors.PrimaryColor },
});

const line = { titleStyle: styles.label, valueStyle: styles.line };
