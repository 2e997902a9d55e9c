import { QueryPagingList } from '@pelloq/business/paged-list';
import { emptyWhenRefused } from '@pelloq/business/refused-page';
import { useRecordList } from '@pelloq/http';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../colors';
import { useContractRefresh } from '../contract-refresh';
import { ContractTree } from '../contract-tree';
import { AppURL } from '../paths';
import type { ContractListRecord } from '../records';
import { ContractCard } from './ContractCard';

type ContractListPageProps = {
  /** All contracts without one. */
  status?: string;
  onOpen: (sysNo: string | number) => void;
};

export function ContractListPage({ status, onOpen }: ContractListPageProps) {
  const { bottom } = useSafeAreaInsets();
  const { pager } = useRecordList<ContractListRecord>({
    name: 'default',
    url: AppURL.MODULE_CONTRACT.LIST,
    filter: { supplierStatus: status },
    translateRespError: emptyWhenRefused,
  });
  useContractRefresh({ callBack: pager.refresh });

  return (
    <QueryPagingList
      {...pager}
      // By place as well: while one reads on, new contracts move the others onto the next page.
      keyExtractor={({ sysNo }, index) => `${sysNo} ${index}`}
      renderItem={({ item }) => (
        <View style={styles.item}>
          <ContractTree
            contract={item}
            renderCard={(contract, toggle, depth) => (
              <ContractCard
                contract={contract}
                isCorrelated={depth > 0}
                extra={toggle}
                onPress={() => onOpen(contract.sysNo)}
              />
            )}
          />
        </View>
      )}
      ItemSeparatorComponent={() => <View style={styles.gap} />}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 12 }]}
    />
  );
}

const styles = StyleSheet.create({
  content: { padding: 12 },
  item: { borderRadius: 8, backgroundColor: Colors.White },
  gap: { height: 10 },
});
