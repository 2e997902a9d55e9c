/*
 * Offers a searchable list of contracts from which the user picks at most one. Tapping a row
 * changes only the local choice; the callback gets the result when a button at the foot is
 * pressed, and then the screen closes.
 */
import { useState } from 'react';
import { TwoBottomActionBtn } from '../look/bottom-buttons';
import type { CreditScreenProps } from '../routes';
import type { ContractRow } from '../service/masterData';
import { SearchableSelectList } from './SearchableSelectList';
import { SupplierNameRow } from './SupplierNameRow';
import { useContractSearch } from './searches';

export function ChooseContractScreen({ navigation, route }: CreditScreenProps<'ChooseContractScreen'>) {
  const { callback, contractDetail, organizationCode } = route.params;
  // The route parameter only sets the initial choice.
  const [chosen, setChosen] = useState(contractDetail);
  const { pager, changeParams } = useContractSearch({ organizationCode });

  // Called without a contract, it reports undefined and thereby clears the caller's choice.
  // Confirming with no row selected has the same effect.
  function submit(contract?: ContractRow) {
    callback?.(contract);
    navigation.goBack();
  }

  return (
    <SearchableSelectList
      placeholder="请输入项目/合同名称"
      onSearch={changeParams}
      pager={pager}
      getKey={getRowKey}
      renderRow={contract => {
        // Compares keys, because search results need not be the same objects as the contract
        // passed in.
        const selected = chosen !== undefined && getRowKey(chosen) === getRowKey(contract);
        return (
          <SupplierNameRow
            name={`${contract.contractName || '-'}（${contract.projectName || '全部项目'}）`}
            selected={selected}
            onPress={() => setChosen(selected ? undefined : contract)}
          />
        );
      }}
    >
      <TwoBottomActionBtn
        leftBtn={{ title: '重置', onPress: () => submit() }}
        rightBtn={{ title: '确认', onPress: () => submit(chosen) }}
      />
    </SearchableSelectList>
  );
}

/** Returns a unique key for a row. A contract that applies to several projects has one row for each of them. */
const getRowKey = ({ id, projectId = '' }: ContractRow) => `${id}_${projectId}`;
