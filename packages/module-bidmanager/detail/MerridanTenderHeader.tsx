import { useApplicationContext } from '@pelloq/application';
import { formatMoment } from '@pelloq/look/date';
import { TitleValueRow } from '@pelloq/look/title-value-row';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { BidBasicInfo } from '../records';
import { HeaderCard, headerRow } from './HeaderCard';

/** Header of a tender's detail screen, with its projects, areas and purchaser. */
export function MerridanTenderHeader({ tender }: { tender: BidBasicInfo }) {
  const { primaryColor } = useApplicationContext();
  const category = tender.systemCategory?.systemCategoryName1;
  const projects = tender.projectInfos?.flatMap(({ projectName }) => projectName || []);
  const areas = tender.areas?.flatMap(({ areaName }) => areaName || []);

  return (
    <HeaderCard title={tender.title}>
      {(category || tender.bidStatusMessage) && (
        <View style={styles.tags}>
          {category && <LightBgTag title={category} color={primaryColor} />}
          {tender.bidStatusMessage && <LightBgTag title={tender.bidStatusMessage} color={Colors.SecondaryFontColor} />}
        </View>
      )}
      <TitleValueRow {...headerRow} title="项目" value={projects?.join('、')} />
      <TitleValueRow {...headerRow} title="招标区域" value={areas?.join('、')} empty="" />
      <TitleValueRow {...headerRow} title="招标编号" value={tender.bidBasicInfoNo} selectable />
      <TitleValueRow {...headerRow} title="招标单位" value={tender.orgName} />
      <TitleValueRow {...headerRow} title="发布时间" value={formatMoment(tender.publishTime, undefined, '-')} />
    </HeaderCard>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 4 },
});
