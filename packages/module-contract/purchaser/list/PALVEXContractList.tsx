import { PrimaryLoading } from '@pelloq/look/loading';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { PALVEXFilterBar } from './PALVEXFilterBar';
import { PALVEXRows } from './PALVEXRows';
import { usePALVEXContractPager } from './usePALVEXLists';
import { usePALVEXStatusTabs } from './usePALVEXStatusTabs';

export function PALVEXContractList() {
  const navigation = useNavigation();
  const { loading, reloadMissing, ...tabs } = usePALVEXStatusTabs();
  const { pager, setStatus, setKeyword } = usePALVEXContractPager();
  useLayoutEffect(() => navigation.setOptions({ title: '合同列表' }), [navigation]);

  function refresh() {
    reloadMissing();
    return pager.refresh();
  }

  if (loading) return <PrimaryLoading />;
  return (
    <PALVEXFilterBar data={tabs} filterByStatus={setStatus} filterByKeyWorld={setKeyword}>
      <PALVEXRows pager={{ ...pager, refresh }} type="contract" />
    </PALVEXFilterBar>
  );
}
