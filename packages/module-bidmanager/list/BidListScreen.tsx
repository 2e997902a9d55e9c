/*
 * Shows the supplier's tenders in one tab per status, with the rarer statuses behind a picker.
 * `useBidStatusTabs` supplies the statuses and `recount`, and each tab renders a `BidTabPage` that
 * loads its own list. Opening a tender or the search pushes another screen, and the search
 * receives the statuses so that it needn't load them again.
 */
import { useApplicationContext } from '@pelloq/application';
import { useStableCallback } from '@pelloq/hooks';
import { StatusTabs } from '@pelloq/records/status-tabs';
import { useBrowseDuration } from '@pelloq/tracking/usage';
import { SearchBar } from '@pelloq/ui-kit/input';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { BidScreenProps } from '../routes';
import { BidTabPage } from './BidTabPage';
import { useBidStatusTabs } from './useBidStatusTabs';

/** Index of the tab with a picker for all statuses that have no tab of their own. */
const PICKER_TAB = 4;

export function BidListScreen({ navigation, route }: BidScreenProps<'BidListScreen'>) {
  const { appName, config } = useApplicationContext();
  const initialStatus = route.params?.status;
  const { tabs, others, firstLabel, query, recount } = useBidStatusTabs(initialStatus);
  const statuses = [...tabs, ...others];

  useBrowseDuration({
    eventKey: 'PelloqTandrel_vozavuroduzeduduApp_BidManagementPage_browse',
    eventName: 'Quarn_QuarnAPP_投标管理页_浏览',
  });

  const hasSearch = config.env !== 'production';
  // `statuses` is a new array on each render. The stable callback keeps the effect below from
  // setting the header again each time, yet passes on the current statuses.
  const openSearch = useStableCallback(() => navigation.push('TenderSearchScreen', { tabs: statuses }));
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () =>
        hasSearch && (
          <SearchBar placeholder="搜索标讯" onPressByDisableEditor={openSearch} containerStyle={styles.search} />
        ),
    });
  }, [navigation, hasSearch, openSearch]);

  // The key remounts the tabs when the route asks for another initial status. Both switching tabs
  // and refreshing a list call `recount`.
  return (
    <View style={styles.page}>
      <StatusTabs
        key={initialStatus}
        query={query}
        tabs={tabs}
        others={others}
        pickerIndex={PICKER_TAB}
        firstLabel={firstLabel}
        onTabPress={recount}
        renderPage={status => (
          <BidTabPage
            status={status}
            statuses={statuses}
            isTandrel={appName === 'tandrel'}
            onOpen={detail => navigation.push('BidDetailScreen', detail)}
            onRefresh={recount}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  search: { width: 104, marginRight: 12 },
});
