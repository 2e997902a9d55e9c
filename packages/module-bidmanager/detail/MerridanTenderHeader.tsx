/*
 * Renders a tender's title, optional tags and rows of basic facts in the shared header card. Names
 * from the project and area lists are joined into one line each. Missing values fall to the
 * placeholder in the shared row props, which the area row replaces with an empty one.
 */
import { useApplicationContext } from '@pelloq/application';
import { formatServerDate } from '@pelloq/look/date';
import { TitleValueRow } from '@pelloq/look/title-value-row';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { BidBasicInfo } from '../records';
import { TenderHeaderCard, tenderHeaderCardRowProps } from './TenderHeaderCard';

/** Header of a tender's detail screen, with its projects, areas and purchaser. */
export function MerridanTenderHeader({ tender }: { tender: BidBasicInfo }) {
  const { primaryColor } = useApplicationContext();
  const category = tender.systemCategory?.systemCategoryName1;
  // The empty array makes flatMap drop entries without a name: for the areas, 武汉市, a nameless one
  // and 黄石市 give 武汉市、黄石市. A null list gives undefined, and `join` is then skipped.
  const projects = tender.projectInfos?.flatMap(({ projectName }) => projectName || []);
  const areas = tender.areas?.flatMap(({ areaName }) => areaName || []);

  // Without a category and a status message the tag row is left out, so it takes no gap in the
  // card.
  return (
    <TenderHeaderCard title={tender.title}>
      {(category || tender.bidStatusMessage) && (
        <View style={styles.tags}>
          {category && <LightBgTag title={category} color={primaryColor} />}
          {tender.bidStatusMessage && <LightBgTag title={tender.bidStatusMessage} color={Colors.SecondaryFontColor} />}
        </View>
      )}
      <TitleValueRow {...tenderHeaderCardRowProps} title="项目" value={projects?.join('、')} />
      <TitleValueRow {...tenderHeaderCardRowProps} title="招标区域" value={areas?.join('、')} empty="" />
      <TitleValueRow {...tenderHeaderCardRowProps} title="招标编号" value={tender.bidBasicInfoNo} selectable />
      <TitleValueRow {...tenderHeaderCardRowProps} title="招标单位" value={tender.orgName} />
      <TitleValueRow
        {...tenderHeaderCardRowProps}
        title="发布时间"
        value={formatServerDate(tender.publishTime, undefined, '-')}
      />
    </TenderHeaderCard>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 4 },
});
