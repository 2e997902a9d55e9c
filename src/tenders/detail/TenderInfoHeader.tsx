/*
 * Renders the top block of a tender's detail page: its name, its type and publishing date, and
 * rows for number, company, areas and next deadline. The caller passes a loaded record, and the
 * component keeps no state. Missing names and row values are covered by a dash.
 */
import { Colors } from '@pelloq/look';
import { TitleValueRow } from '@pelloq/look/title-value-row';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { getProcurementTypeText } from '../codes';
import { formatTenderTime, getNextTenderDeadline, type TenderRecord } from '../tender';

export function TenderInfoHeader({ tender }: { tender: TenderRecord }) {
  // Takes the label and the time from one call, so that they can't disagree. Type 1 in
  // qualificationType gives "投标截止" with tenderEndDate; another value, or none, gives "报名截止" with
  // signUpEndDate.
  const { label, time } = getNextTenderDeadline(tender);

  return (
    <View style={styles.header}>
      <Text style={styles.name}>{tender.name || '-'}</Text>
      <View style={styles.typeRow}>
        <LightBgTag title={getProcurementTypeText(tender.type)} color={Colors.PrimaryColor} />
        {tender.publishDate && (
          <Text style={styles.date}>发布时间：{formatTenderTime(tender.publishDate, 'YYYY-MM-DD')}</Text>
        )}
      </View>
      <TitleValueRow {...row} title="招标编号" value={tender.tenderCode} selectable />
      <TitleValueRow {...row} title="招标单位" value={tender.tenderCompanyName} />
      <TitleValueRow {...row} title="招标区域" value={tender.areaList?.map(({ name }) => name).join('、')} />
      <TitleValueRow {...row} title={label} value={formatTenderTime(time)} selectable />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 10, padding: 16, backgroundColor: Colors.White },
  name: { fontSize: 17, lineHeight: 25, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  typeRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 2 },
  date: { fontSize: 13, lineHeight: 20, color: Colors.PlaceholderTextColor },
  label: { width: 'auto', marginRight: 14, fontSize: 13, lineHeight: 20, color: Colors.PlaceholderTextColor },
  value: { fontSize: 13, lineHeight: 20, color: Colors.PrimaryFontColor },
});

/**
 * Has to stay below the styles, which it reads while the module loads. The component above can use
 * it because it runs later.
 */
const row = { empty: '-', titleStyle: styles.label, valueStyle: styles.value };
