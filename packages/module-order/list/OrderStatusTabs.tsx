import { useApplicationContext } from '@pelloq/application';
import { StatusTabs, type StatusTabsProps } from '@pelloq/business/status-tabs';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { Query, type QueryProps } from '@pelloq/ui-kit/query';
import { StyleSheet, View } from 'react-native';
import { splitStatuses } from './orderTabs';

type OrderStatusTabsProps = Pick<StatusTabsProps<string>, 'renderPage'> & {
  /** Missing until they have been loaded. */
  statuses?: StatusTabsProps<string>['tabs'];
  /** What brings them. */
  query: QueryProps<unknown>['queryResult'];
};

/** The orders of each status, as soon as the statuses are known. */
export function OrderStatusTabs({ statuses, query, renderPage }: OrderStatusTabsProps) {
  const { primaryColor } = useApplicationContext();
  if (!statuses?.length) {
    return (
      <View style={styles.page}>
        <Query queryResult={query}>
          <EmptyView title="暂无数据" />
        </Query>
      </View>
    );
  }
  return (
    <StatusTabs
      {...splitStatuses(statuses)}
      renderPage={renderPage}
      swipeEnabled={false}
      staysOpen
      closesUnchosen
      activeColor={primaryColor}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
