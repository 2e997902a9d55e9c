/*
 * Renders one tender of a list as a pressable record card with text rows and a line of tags.
 * `TenderListCard` picks the fields that differ between the two services, then hands the same row
 * to `Tags` or `TandrelTags`, which each read their own category and area fields. The deadline row
 * and the remaining time both rely on `getTenderDeadline`, so they refer to the same moment.
 */
import { formatServerDate } from '@pelloq/look/date';
import { TandrelIcon } from '@pelloq/look/icons';
import { RemainingTimeText, useIsBeforeDeadline } from '@pelloq/look/remaining-time';
import { RecordCard } from '@pelloq/records/record-card';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { abbreviateAreaNames, getTenderDeadline, type TenderRow } from './tenderRow';

type TenderListCardProps = {
  tender: TenderRow;
  status?: string;
  /** Whether to render the card as in the Tandrel app, which has other fields and tags. */
  isTandrel: boolean;
  /** Color of the category tag. */
  color: string;
  onPress: () => void;
};

export function TenderListCard({ tender, status, isTandrel, color, onPress }: TenderListCardProps) {
  const deadline = getTenderDeadline(tender);
  // `||` instead of `??` lets an empty string fall through as well: with '' as `purchaserUserName`
  // and 'A' as `tenderCompanyName`, the card shows 'A'.
  const company = tender.purchaserUserName || tender.tenderCompanyName || tender.orgName;

  return (
    <RecordCard
      title={tender.tenderName || tender.title}
      rows={[
        ['招标单位：', company],
        ['招标编号：', tender.bizTenderCode || tender.bidBasicInfoNo],
        ['项目状态：', status],
        deadline !== undefined && [`${deadline.label}：`, formatServerDate(deadline.time)],
        !isTandrel && ['发布时间：', formatServerDate(tender.publishTime, undefined, '-')],
      ]}
      onPress={onPress}
    >
      <View style={styles.tags}>
        {isTandrel ? <TandrelTags tender={tender} color={color} /> : <Tags tender={tender} color={color} />}
      </View>
    </RecordCard>
  );
}

const AREA_COLOR = Colors.InfoColor;
/**
 * With three named areas, `Tags` shows two tags and then '...等3个地区', which counts all named areas,
 * not just the hidden one.
 */
const MAX_AREAS = 2;

type TagsProps = { tender: TenderRow; color: string };

function Tags({ tender: { systemCategory, basicInfoAreaList }, color }: TagsProps) {
  // Returning `[]` from `flatMap` drops an area without a name, so such areas neither get a tag
  // nor count towards the total.
  const areas = basicInfoAreaList?.flatMap(({ areaName }) => areaName || []) ?? [];
  return (
    <>
      <LightBgTag title={systemCategory || '-'} color={color} />
      {areas.slice(0, MAX_AREAS).map(name => (
        <LightBgTag key={name} title={name} color={AREA_COLOR} />
      ))}
      {areas.length > MAX_AREAS && <Text style={styles.more}>...等{areas.length}个地区</Text>}
    </>
  );
}

function TandrelTags({ tender, color }: TagsProps) {
  const areas = abbreviateAreaNames(tender.areaList);
  // Undefined for a tender without a deadline. The hook below is called even then, because hooks
  // must run in the same order on each render.
  const deadline = getTenderDeadline(tender)?.time;
  const isOpen = useIsBeforeDeadline(deadline);
  return (
    <>
      {tender.categoryTypeName && <LightBgTag title={tender.categoryTypeName} color={color} />}
      {areas && <LightBgTag title={areas} color={AREA_COLOR} />}
      {isOpen && (
        <View style={styles.timeLeft}>
          <TandrelIcon name="icon-shijian" size={16} color={Colors.SecondaryFontColor} />
          <RemainingTimeText time={deadline} showLeft showMinutes={false} color={Colors.PrimaryColor} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6, width: '100%' },
  more: { fontSize: 12, color: Colors.PlaceholderTextColor },
  timeLeft: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
});
