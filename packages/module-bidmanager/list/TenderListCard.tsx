import { formatMoment } from '@pelloq/business/date';
import { TandrelIcon } from '@pelloq/business/icons';
import { RemainingTimeText } from '@pelloq/business/remaining-time';
import { TitleValueRow } from '@pelloq/business/title-value-row';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { areaText, deadlineOf, type TenderRow } from './tenderRow';

type TenderListCardProps = {
  tender: TenderRow;
  status?: string;
  /** As the sibling app shows its tenders. */
  ofSibling: boolean;
  /** Of the category. */
  color: string;
  onPress: () => void;
};

export function TenderListCard({ tender, status, ofSibling, color, onPress }: TenderListCardProps) {
  const deadline = deadlineOf(tender);
  const company = tender.purchaserUserName || tender.tenderCompanyName || tender.orgName;

  return (
    <Touchable onPress={onPress} style={styles.card}>
      <Text numberOfLines={2} style={styles.title}>
        {tender.tenderName || tender.title || '-'}
      </Text>
      <TitleValueRow {...line} title="招标单位：" value={company} />
      <TitleValueRow {...line} title="招标编号：" value={tender.bizTenderCode || tender.bidBasicInfoNo} />
      <TitleValueRow {...line} title="项目状态：" value={status} />
      {deadline && <TitleValueRow {...line} title={`${deadline.label}：`} value={formatMoment(deadline.time)} />}
      {!ofSibling && (
        <TitleValueRow {...line} title="发布时间：" value={formatMoment(tender.publishTime, undefined, '-')} />
      )}
      <View style={styles.tags}>
        {ofSibling ? <SiblingTags tender={tender} color={color} /> : <Tags tender={tender} color={color} />}
      </View>
    </Touchable>
  );
}

const AREA_COLOR = Colors.InfoColor;
const SHOWN_AREAS = 2;

type TagsProps = { tender: TenderRow; color: string };

function Tags({ tender: { systemCategory, basicInfoAreaList }, color }: TagsProps) {
  const areas = basicInfoAreaList?.flatMap(({ areaName }) => areaName || []) ?? [];
  return (
    <>
      <LightBgTag title={systemCategory || '-'} color={color} />
      {areas.slice(0, SHOWN_AREAS).map(name => (
        <LightBgTag key={name} title={name} color={AREA_COLOR} />
      ))}
      {areas.length > SHOWN_AREAS && <Text style={styles.more}>...等{areas.length}个地区</Text>}
    </>
  );
}

function SiblingTags({ tender, color }: TagsProps) {
  const areas = areaText(tender.areaList);
  const deadline = deadlineOf(tender)?.time;
  return (
    <>
      {tender.categoryTypeName && <LightBgTag title={tender.categoryTypeName} color={color} />}
      {areas && <LightBgTag title={areas} color={AREA_COLOR} />}
      {deadline && new Date(deadline).getTime() > Date.now() && (
        <View style={styles.timeLeft}>
          <TandrelIcon name="icon-shijian" size={16} color={Colors.SecondaryFontColor} />
          <RemainingTimeText time={deadline} showLeft showMinutes={false} color={Colors.PrimaryColor} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 7, padding: 14, borderRadius: 8, backgroundColor: Colors.White },
  title: { marginBottom: 2, fontSize: 15, lineHeight: 22, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  label: { width: 'auto', marginRight: 0, fontSize: 13, lineHeight: 19, color: Colors.PlaceholderTextColor },
  value: { fontSize: 13, lineHeight: 19, color: Colors.PrimaryFontColor },
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6, marginTop: 2 },
  more: { fontSize: 12, color: Colors.PlaceholderTextColor },
  timeLeft: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
});

const line = { empty: '-', titleStyle: styles.label, valueStyle: styles.value };
