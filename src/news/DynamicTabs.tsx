import { StyleSheet } from 'react-native';
import { HomeEmptyView, HomeTabs } from '../home/shared';
import { DynamicItem, toDynamicItem } from './DynamicItem';
import type { DynamicTab } from './useDynamicTabs';

type DynamicTabsProps = { tabs: DynamicTab[]; onTabChange: (categoryId: string) => void };

export const DynamicTabs = ({ tabs, onTabChange }: DynamicTabsProps) => (
  <HomeTabs
    defaultActiveKey={tabs[0].categoryId}
    onTabChange={onTabChange}
    tabStyle={styles.bar}
    tabItemStyle={styles.pill}
    tabs={tabs.map(({ categoryId, name, data }) => ({
      key: categoryId,
      name,
      children: data.length ? (
        data.slice(0, 5).map(record => <DynamicItem key={record.id} data={toDynamicItem(record, record.categoryName)} />)
      ) : (
        <HomeEmptyView style={styles.empty} />
      ),
    }))}
  />
);

const styles = StyleSheet.create({
  bar: { flexWrap: 'wrap', rowGap: 8, marginTop: 14 },
  pill: { paddingHorizontal: 8 },
  empty: { paddingVertical: 12 },
});
