/*
 * Draws the contracts of a pager as cards, each with its correlated contracts in a tree. The
 * caller owns the pager and picks the kind of card through `type`, so nothing is loaded or stored
 * here. ContractTree hands back the contract that it is drawing, so a nested card opens the
 * details of its own `sysNo`, not those of the row.
 */
import type { QueryPagingResult } from '@pelloq/http';
import { CardList } from '@pelloq/records/card-list';
import { useNavigation } from '@react-navigation/native';
import { ContractTree } from '../../contract-tree';
import type { ContractScreenProps } from '../../routes';
import type { PALVEXContractListItem } from '../records';
import { PALVEXContractCard } from './PALVEXContractCard';

type PALVEXRowsProps = { pager: QueryPagingResult<PALVEXContractListItem>; type: 'contract' | 'presentation' };

export function PALVEXContractCards({ pager, type }: PALVEXRowsProps) {
  const navigation = useNavigation<ContractScreenProps<'PALVEXManagementScreen'>['navigation']>();

  return (
    <CardList
      {...pager}
      getId={({ sysNo }) => sysNo}
      renderItem={({ item }) => (
        <ContractTree
          contract={item}
          renderCard={(contract, toggle) => (
            <PALVEXContractCard
              item={contract}
              type={type}
              extra={toggle}
              onOpen={options => navigation.push('PALVEXDetailsScreen', { sysNo: contract.sysNo, ...options })}
            />
          )}
        />
      )}
    />
  );
}
