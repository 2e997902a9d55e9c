/*
 * Shows the newest news on the home tab, with one tab per category. Each tab lists at most five
 * rows, or an empty view if the category has no news.
 */
import { HomeTabs } from '@pelloq/records/home-tabs';
import { StyleSheet } from 'react-native';
import { HomeEmptyView } from '../home-cards/HomeEmptyView';
import { DynamicItem, toNewsItemData } from './DynamicItem';
import type { DynamicTab } from './useDynamicTabs';

type DynamicTabsProps = { tabs: DynamicTab[]; onTabChange: (categoryId: string) => void };

/**
 * `tabs` must contain at least one entry, because the first one is read to select the default tab.
 */
export const DynamicTabs = ({ tabs, onTabChange }: DynamicTabsProps) => (
  <HomeTabs
    defaultActiveKey={tabs[0].categoryId}
    onTabChange={onTabChange}
    tabStyle={styles.bar}
    tabs={tabs.map(({ categoryId, name, data }) => ({
      key: categoryId,
      name,
      children: data.length ? <NewestDynamics data={data.slice(0, 5)} /> : <HomeEmptyView style={styles.empty} />,
    }))}
  />
);

/**
 * The names were already added to the records by `useDynamicTabs`. The last row, index 4 of five,
 * loses its bottom border.
 */
const NewestDynamics = ({ data }: Pick<DynamicTab, 'data'>) =>
  data.map((record, index) => (
    <DynamicItem
      key={record.id}
      data={toNewsItemData(record, record.categoryName)}
      style={index === data.length - 1 && styles.last}
    />
  ));

const styles = StyleSheet.create({
  bar: { marginTop: 14, marginBottom: 4 },
  last: { borderBottomWidth: 0 },
  empty: { paddingVertical: 12 },
});
