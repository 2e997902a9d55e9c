/*
 * Shows the paged news of one category. It needs the full category list as well as its own id,
 * because records contain just a category number and the page for all categories mixes them.
 */
import { QueryPagingList } from '@pelloq/records/paged-list';
import { StyleSheet, View } from 'react-native';
import { DynamicItem, toNewsItemData } from './DynamicItem';
import { categoryName, type DynamicCategory, useDynamicList } from './dynamics';

type DynamicListPageProps = { categoryId: string; categories: DynamicCategory[] };

export function DynamicListPage({ categoryId, categories }: DynamicListPageProps) {
  const { pager } = useDynamicList({ categoryId });

  return (
    <QueryPagingList
      {...pager}
      style={styles.list}
      contentContainerStyle={styles.content}
      keyExtractor={record => `${record.id}`}
      ItemSeparatorComponent={Gap}
      renderItem={({ item }) => (
        <DynamicItem data={toNewsItemData(item, categoryName(categories, item))} style={styles.row} />
      )}
    />
  );
}

/**
 * Defined outside the page so that it stays the same component between renders. An inline function
 * would be a new type each time and remount the separators.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingTop: 8 },
  row: { paddingHorizontal: 16 },
  gap: { height: 8 },
});
