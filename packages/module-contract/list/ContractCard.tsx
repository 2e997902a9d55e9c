import { useApplicationContext } from '@pelloq/application';
import { statusArr } from '@pelloq/business/contract-codes';
import { DivideBorderStyles } from '@pelloq/business/look';
import { TitleValueRow } from '@pelloq/business/title-value-row';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import type { ContractListRecord } from '../records';

type ContractCardProps = {
  contract: ContractListRecord;
  /** Stands below another contract, in the same frame. */
  isCorrelated: boolean;
  /** At the bottom right. */
  extra?: ReactNode;
  onPress: () => void;
};

export function ContractCard({ contract, isCorrelated, extra, onPress }: ContractCardProps) {
  const { primaryColor } = useApplicationContext();
  const { supplierStatus, signType = '', signTypeName, amount } = contract;
  const status = statusArr.find(({ value }) => value === supplierStatus)?.lable ?? supplierStatus;

  return (
    <Touchable onPress={onPress} style={[styles.card, isCorrelated && styles.correlated]}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.title}>
          {contract.name || '-'}
        </Text>
        <LightBgTag title={status || '-'} color={primaryColor} />
      </View>
      <Line title="合同编号" value={contract.customNo} />
      <Line title="所属组织" value={contract.partyAName} />
      <Line title="合同金额" value={amount ? `${amount}万元` : '0万元'} />
      <Line title="合同类型" value={contract.contractCategoryName} />
      <Line title="合同签订类型" value={isCorrelated ? signTypeName : signTypeEnum[signType]} />
      <Line title="招标名称" value={contract.tenderName} />
      {extra && <View style={styles.extra}>{extra}</View>}
    </Touchable>
  );
}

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

const Line = ({ title, value }: { title: string; value?: string }) => (
  <TitleValueRow
    title={title}
    titleStyle={styles.label}
    value={
      <Text numberOfLines={1} style={styles.value}>
        {value || '-'}
      </Text>
    }
  />
);

const styles = StyleSheet.create({
  card: { gap: 7, padding: 14 },
  correlated: { marginHorizontal: 14, paddingHorizontal: 0, ...DivideBorderStyles.top },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 2 },
  title: { flex: 1, fontSize: 15, lineHeight: 22, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  label: { width: 78, marginRight: 12, fontSize: 13, lineHeight: 19, color: Colors.PlaceholderTextColor },
  value: { flex: 1, fontSize: 13, lineHeight: 19, color: Colors.PrimaryFontColor },
  extra: { alignItems: 'flex-end' },
});
