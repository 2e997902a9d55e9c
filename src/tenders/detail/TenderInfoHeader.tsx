import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../look';
import { getProcurementTypeText } from '../codes';
import { deadlineOf, formatTime, type TenderRecord } from '../tender';

export function TenderInfoHeader({ tender }: { tender: TenderRecord }) {
  const { label, time } = deadlineOf(tender);

  return (
    <View style={styles.header}>
      <Text style={styles.name}>{tender.name || '-'}</Text>
      <View style={styles.typeRow}>
        <LightBgTag title={getProcurementTypeText(tender.type)} color={Colors.PrimaryColor} />
        {tender.publishDate && (
          <Text style={styles.label}>发布时间：{formatTime(tender.publishDate, 'YYYY-MM-DD')}</Text>
        )}
      </View>
      <Row label="招标编号" value={tender.tenderCode} selectable />
      <Row label="招标单位" value={tender.tenderCompanyName} />
      <Row label="招标区域" value={tender.areaList?.map(({ name }) => name).join('、')} />
      <Row label={label} value={formatTime(time)} selectable />
    </View>
  );
}

type RowProps = { label: string; value?: string; selectable?: boolean };

const Row = ({ label, value, selectable }: RowProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text selectable={selectable} style={styles.value}>
      {value || '-'}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  header: { gap: 10, padding: 16, backgroundColor: Colors.White },
  name: { fontSize: 17, lineHeight: 25, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  typeRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 2 },
  row: { flexDirection: 'row', gap: 14 },
  label: { flexShrink: 0, fontSize: 13, lineHeight: 20, color: Colors.PlaceholderTextColor },
  value: { flex: 1, minWidth: 0, fontSize: 13, lineHeight: 20, color: Colors.PrimaryFontColor },
});
