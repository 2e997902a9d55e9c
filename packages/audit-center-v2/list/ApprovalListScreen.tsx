/*
 * Shows the user's approvals with a search field, tabs and a filter panel, all of which work on
 * one `query` state. Each control replaces `query` with a changed copy, from which `ApprovalList`
 * derives what to load. In the other direction, the list reports how many approvals are waiting,
 * and the tabs display that number. A button at the bottom leads to batch approval.
 */
import { Text } from '@pelloq/ui-kit/text';
import { Toast } from '@pelloq/ui-kit/toast';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StackActions } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ApprovalListSearchType } from '../codes';
import { Colors } from '../colors';
import { AuditHeader } from '../controls/AuditHeader';
import { SearchRow } from '../controls/SearchRow';
import { ApprovalIcon } from '../icons';
import type { ApprovalScreenProps } from '../routes';
import { useAuditCurrentUser } from '../session';
import { ApprovalList } from './ApprovalList';
import { type ApprovalListFilterHandle, ApprovalListFilterModal } from './ApprovalListFilterModal';
import { ApprovalTabs } from './ApprovalTabs';
import { type ApprovalListQueryOption, getApprovalQueryForTab } from './queryOption';

export function ApprovalListScreen({ navigation, route }: ApprovalScreenProps<'ApprovalListScreen'>) {
  useAuditCurrentUser(true);
  const { bottom } = useSafeAreaInsets();
  const filter = useRef<ApprovalListFilterHandle>(null);
  // The list reports a number only in the tab of waiting approvals. In the other tabs the last
  // number stays, and if the screen opens in one of those, it is undefined until the user visits
  // the first tab.
  const [pendingCount, setPendingCount] = useState<number>();
  // The route parameter sets only the initial tab. Later changes of the parameter don't affect
  // `query`.
  const [query, setQuery] = useState<ApprovalListQueryOption>({
    tab: route.params?.searchType ?? ApprovalListSearchType.TO_BE_HAND,
    sort: 'updateTime',
  });
  // The filter panel gets just these three values and returns them in one object. Spreading that
  // over `query` keeps the tab and the keyword, and a status of undefined replaces the earlier
  // one, which removes that filter.
  const { tab, nodeCode, status, sort } = query;

  function approveInBatch() {
    // Only some of the apps that use this package have a screen for batch approvals.
    const isKnown = navigation.getParent()?.getState().routeNames.includes('ApprovalMiniApp');
    // Also taken if the screen has no parent navigator, because `isKnown` is undefined then.
    if (!isKnown) return Toast.info('暂未开通');
    // React Navigation passes an action that the current navigator can't handle up to its parent,
    // which is where the route was looked up.
    navigation.dispatch(StackActions.push('ApprovalMiniApp', { screen: 'BatchApprovalScreen' }));
  }

  return (
    <View style={styles.page}>
      <AuditHeader title="审批记录" />
      <SearchRow
        placeholder="申请名称，流程名称，发起人，组织"
        onSearch={keyword => setQuery({ ...query, keyword: keyword || undefined })}
      />
      <ApprovalTabs
        active={tab}
        pendingCount={pendingCount}
        onChange={next => setQuery(getApprovalQueryForTab(query, next))}
        onFilter={() => filter.current?.show()}
      />
      <View style={styles.list}>
        <ApprovalList queryOption={query} callback={setPendingCount} />
      </View>
      <Touchable onPress={approveInBatch} style={[styles.batch, { paddingBottom: 12 + bottom }]}>
        <ApprovalIcon name="approval-batch" size={18} color={Colors.PrimaryColor} />
        <Text style={styles.batchTitle}>批量审批</Text>
      </Touchable>
      <ApprovalListFilterModal
        ref={filter}
        searchType={tab}
        value={{ nodeCode, status, sort }}
        onChange={chosen => setQuery({ ...query, ...chosen })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
  list: { flex: 1 },
  batch: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingTop: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.DivideBorderColor,
    backgroundColor: Colors.White,
  },
  batchTitle: { fontSize: 14, color: Colors.PrimaryColor },
});
