import { useState } from 'react';
import { TwoBottomActionBtn } from '../look/bottom-buttons';
import type { CreditScreenProps } from '../routes';
import type { ContractRow } from '../service/masterData';
import { SearchChooser } from './SearchChooser';
import { SupplierNameRow } from './SupplierNameRow';
import { useContractSearch } from './searches';

export function ChooseContractScreen({ navigation, route }: CreditScreenProps<'ChooseContractScreen'>) {
  const { callback, contractDetail, organizationCode } = route.params;
  const [chosen, setChosen] = useState(contractDetail);
  const { pager, changeParams } = useContractSearch({ organizationCode });

  function handOver(contract?: ContractRow) {
    callback?.(contract);
    navigation.goBack();
  }

  return (
    <SearchChooser
      placeholder="请输入项目/合同名称"
      onSearch={changeParams}
      pager={pager}
      keyOf={keyOf}
      renderRow={contract => {
        const selected = chosen !== undefined && keyOf(chosen) === keyOf(contract);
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
        leftBtn={{ title: '重置', onPress: () => handOver() }}
        rightBtn={{ title: '确认', onPress: () => handOver(chosen) }}
      />
    </SearchChooser>
  );
}

/** One contract can stand for several projects, each with a row of its own. */
const keyOf = ({ id, projectId = '' }: ContractRow) => `${id}_${projectId}`;
