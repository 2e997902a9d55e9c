/*
 * Renders one contract as a pressable card with a status tag, rows of labels and values, and a
 * slot for the caller's content. Codes from the record are turned into Chinese labels here, by
 * `statusArr` for the status and by the table at the end for the signing type.
 */
import { useApplicationContext } from '@pelloq/application';
import { statusArr } from '@pelloq/records/contract-codes';
import { RecordCard } from '@pelloq/records/record-card';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import type { ReactNode } from 'react';
import type { ContractListRecord } from '../records';

type ContractCardProps = {
  contract: ContractListRecord;
  /** Whether the card is displayed below another contract, as one of its correlated contracts. */
  isCorrelated: boolean;
  onPress: () => void;
  /** Content at the bottom right of the card. */
  children: ReactNode;
};

export function ContractCard({ contract, isCorrelated, onPress, children }: ContractCardProps) {
  const { primaryColor } = useApplicationContext();
  const { supplierStatus, signType = '', signTypeName, amount } = contract;
  // An unknown status shows its raw code, and a missing one ends up as "-" in the tag.
  const status = statusArr.find(({ value }) => value === supplierStatus)?.lable ?? supplierStatus;

  return (
    <RecordCard
      title={contract.name}
      titleLines={1}
      tag={<LightBgTag title={status || '-'} color={primaryColor} />}
      rows={[
        ['合同编号', contract.customNo],
        ['所属组织', contract.partyAName],
        ['合同金额', amount ? `${amount}万元` : '0万元'],
        ['合同类型', contract.contractCategoryName],
        ['合同签订类型', isCorrelated ? signTypeName : signTypeEnum[signType]],
        ['招标名称', contract.tenderName],
      ]}
      valueLines={1}
      onPress={onPress}
    >
      {children}
    </RecordCard>
  );
}

/**
 * Both spellings of each code, such as `CHANGE` and `CHANGE_CONTRACT`, lead to the same label.
 * Correlated contracts bypass this table and show `signTypeName`. An unknown code gives undefined.
 */
const signTypeEnum: Record<string, string | undefined> = {
  MAJOR: '主合同',
  MAJOR_CONTRACT: '主合同',
  CHANGE: '变更合同',
  CHANGE_CONTRACT: '变更合同',
  SUPPLEMENTARY: '补充协议',
  SUPPLEMENTARY_CONTRACT: '补充协议',
  TERMINATE: '解除合同',
  TERMINATE_CONTRACT: '解除合同',
};
