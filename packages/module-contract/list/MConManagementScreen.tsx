/*
 * Shows the contract list behind status tabs and reports visits, tab presses and opened contracts
 * to usage tracking. `useContractTabs` supplies the tabs and the label of the tab to start with,
 * taken from the route's status. Each tab's status is converted to a filter before it reaches
 * `ContractListPage`.
 */
import { useApplicationContext } from '@pelloq/application';
import { StatusTabs } from '@pelloq/records/status-tabs';
import { browseTrack, clickTrack } from '@pelloq/tracking/usage';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { ContractScreenProps } from '../routes';
import { ContractListPage } from './ContractListPage';
import { getContractStatusFilter } from './statuses';
import { useContractTabs } from './useContractTabs';

export function MConManagementScreen({ navigation, route }: ContractScreenProps<'MConManagementScreen'>) {
  const { userInfo } = useApplicationContext();
  const { tabs, others, firstLabel, query } = useContractTabs({ status: route.params?.status });

  // As an effect event, this reads the current `userInfo` without being a dependency of the effect
  // below, so a change of user data doesn't count as another visit.
  const trackVisit = useEffectEvent(() =>
    browseTrack({
      eventKey: 'Tandrel_TandrelApp_Contractmanagement_List_Browse',
      eventName: 'Tandrel_Tandrelapp_合同管理_列表页_浏览',
      properties: { UserInformation: userInfo },
    }),
  );
  useEffect(() => trackVisit(), []);

  function openContract(sysNo: string | number) {
    navigation.push('MConDetailsScreen', { sysNo });
    clickTrack({
      eventKey: 'Tandrel_TandrelApp_Contractmanagement_List_Click',
      eventName: 'Tandrel_Tandrelapp_合同管理_列表页_点击',
      properties: { UserInformation: userInfo, ContractCode: sysNo },
    });
  }

  // The key remounts `StatusTabs` when `firstLabel` changes. With a status in the route, the label
  // can be the bare code until the counts arrive and then become, for example, "待确认(3)", which
  // matches a tab.
  return (
    <View style={styles.page}>
      <StatusTabs
        key={firstLabel}
        query={query}
        tabs={tabs}
        others={others}
        firstLabel={firstLabel}
        onTabPress={({ value }) =>
          clickTrack({
            eventKey: 'Tandrel_TandrelApp_Contractmanagement_List_Tab_Click',
            eventName: 'Tandrel_Tandrelapp_合同管理_列表页_标签栏_点击',
            properties: { UserInformation: userInfo, TabCode: value },
          })
        }
        renderPage={status => <ContractListPage status={getContractStatusFilter(status)} onOpen={openContract} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
});
