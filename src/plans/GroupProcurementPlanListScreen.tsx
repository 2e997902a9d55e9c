/*
 * Lists group purchasing plans with a level tag and a type tag for each plan. The paging hook
 * supplies the pager, whose state decides between the loading indicator and the list.
 */
import { BackSearchBar } from '@pelloq/forms/back-search-bar';
import { Colors } from '@pelloq/look';
import { PrimaryLoading } from '@pelloq/look/loading';
import { CardList } from '@pelloq/records/card-list';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { StyleSheet, View } from 'react-native';
import { type CollectPlanRecord, PlanLevelTag } from './plan';
import { useGroupProcurementPlanPaging } from './useGroupProcurementPlanPaging';

export function GroupProcurementPlanListScreen() {
  const { pager } = useGroupProcurementPlanPaging();

  // A failed refresh also ends the loading indicator, so that `CardList` takes over with the error
  // state in `pager`.
  return (
    <View style={styles.page}>
      {/* The search does nothing, because the service can't search plans yet. */}
      <BackSearchBar placeholder="请输入要搜索的关键字" onSearch={ignore} />
      {!pager.called && !pager.isRefreshError ? (
        <PrimaryLoading />
      ) : (
        <CardList {...pager} renderItem={({ item }) => <PlanRow plan={item} />} />
      )}
    </View>
  );
}

const ignore = () => {};

/**
 * A missing level counts as 0, the first entry. Level 2 shows 公司级, and a level outside the table,
 * such as 4, gives an empty tag text.
 */
const PlanRow = ({ plan: { hierarchy, typeName } }: { plan: CollectPlanRecord }) => (
  <View style={styles.row}>
    <LightBgTag title={PlanLevelTag[hierarchy ?? 0]?.text ?? ''} color={tagColor} />
    <LightBgTag title={typeName || '-'} color={tagColor} />
  </View>
);

const tagColor = 'rgb(74,164,234)';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 14, borderRadius: 8, backgroundColor: Colors.White },
});
