/*
 * Lists the contracts of one status as cards. `useRecordList` requests the records, and its pager
 * drives `CardList`, including the retry after an error. Each record passes through
 * `ContractTree`, which supplies the contract, toggle and correlation flag for every card it
 * renders.
 */
import { useRecordList } from '@pelloq/http';
import { CardList } from '@pelloq/records/card-list';
import { ListErrorView } from '@pelloq/records/list-error-view';
import { ContractTree } from '../contract-tree';
import { AppURL } from '../paths';
import type { ContractListRecord } from '../records';
import { ContractCard } from './ContractCard';

type ContractListPageProps = {
  /** Status to filter by. Omit to list all contracts. */
  status?: string;
  onOpen: (sysNo: string | number) => void;
};

export function ContractListPage({ status, onOpen }: ContractListPageProps) {
  const { pager } = useRecordList<ContractListRecord>({
    name: 'default',
    url: AppURL.MODULE_CONTRACT.LIST,
    onFocus: true,
    filter: { supplierStatus: status },
  });

  // `onOpen` gets the number of the contract passed to `renderCard`, not that of `item`, so
  // pressing a correlated contract opens that contract and not the one above it.
  return (
    <CardList
      {...pager}
      getId={({ sysNo }) => sysNo}
      renderError={error => <ListErrorView error={error} onRetry={pager.refresh} />}
      renderItem={({ item }) => (
        <ContractTree
          contract={item}
          renderCard={(contract, toggle, isCorrelated) => (
            <ContractCard contract={contract} isCorrelated={isCorrelated} onPress={() => onOpen(contract.sysNo)}>
              {toggle}
            </ContractCard>
          )}
        />
      )}
    />
  );
}
