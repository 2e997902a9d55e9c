/*
 * Shows the purchaser's contracts below a bar of status tabs, a status filter and a search field.
 * The status hook keeps what is selected and the pager hook does the loading; the filter bar joins
 * them by reporting each choice to the pager's setters.
 */
import { PrimaryLoading } from '@pelloq/look/loading';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { PALVEXContractCards } from './PALVEXContractCards';
import { PALVEXFilterBar } from './PALVEXFilterBar';
import { usePALVEXContractPager } from './usePALVEXLists';
import { usePALVEXStatusTabs } from './usePALVEXStatusTabs';

export function PALVEXContractList() {
  const navigation = useNavigation();
  const { loading, reloadMissing, ...tabs } = usePALVEXStatusTabs();
  const { pager, setStatus, setKeyword } = usePALVEXContractPager();
  useLayoutEffect(() => navigation.setOptions({ title: '合同列表' }), [navigation]);

  // Replaces the pager's own refresh, so that pulling the list also retries a missing status list.
  // The result of `pager.refresh` is passed on to the caller.
  function refresh() {
    reloadMissing();
    return pager.refresh();
  }

  // Stays below the hooks, which have to run in the same order on every render.
  if (loading) return <PrimaryLoading />;
  return (
    <PALVEXFilterBar data={tabs} filterByStatus={setStatus} filterByKeyWorld={setKeyword}>
      <PALVEXContractCards pager={{ ...pager, refresh }} type="contract" />
    </PALVEXFilterBar>
  );
}
