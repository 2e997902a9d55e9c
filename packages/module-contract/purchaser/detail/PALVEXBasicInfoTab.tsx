/*
 * Shows a contract's basic information as rows of labels and values, followed by up to two tables
 * on the same card. The contract comes from the details context, and `getContractInfoRows` chooses
 * the rows, depending on `isV1`. Each table appears only if its list has entries.
 */
import { ContractSource } from '@pelloq/records/contract-codes';
import { Divider } from '@pelloq/ui-kit/divider';
import { Table2, type TableColumn } from '@pelloq/ui-kit/table';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet } from 'react-native';
import { Colors } from '../../colors';
import { getContractInfoRows } from './basicInfo';
import { DetailRenderer } from './DetailRenderer';
import { usePALVEXContractContext } from './PALVEXDetailsContext';

export function PALVEXBasicInfoTab() {
  // The defaults let the tab render without a contract or lists. They replace undefined but not
  // null.
  const { isV1, contractSource, purchaserAppContractBasicVO: contract = {} } = usePALVEXContractContext();
  const { bondPeriodList = [], paymentList = [] } = contract;

  return (
    <DetailRenderer titleWidth={45} data={getContractInfoRows(contract, isV1)}>
      {bondPeriodList.length > 0 && (
        <>
          <Divider />
          <Text style={styles.caption}>收/付款周期及比例</Text>
          <Table2 bordered columns={bondColumns} dataSource={bondPeriodList} />
        </>
      )}
      {contractSource === ContractSource.CENTRALIZED_PURCHASING_V2 && paymentList.length > 0 && (
        <>
          <Text style={[styles.caption, styles.grey]}>支付方式</Text>
          <Table2 bordered columns={paymentColumns} dataSource={paymentList} />
        </>
      )}
    </DetailRenderer>
  );
}

/**
 * The keys of `titles` are the field names to read from each table row, and their order is the
 * column order. `width` applies to each column, so the six bond columns take 600 in total.
 */
const createColumns = (width: number, titles: Record<string, string>): TableColumn<object>[] =>
  Object.entries(titles).map(([dataIndex, title]) => ({ dataIndex, title, width }));

const bondColumns = createColumns(100, {
  bondType: '收付款类型',
  bondPeriod: '收/付款周期',
  bondTerm: '收/付款条件',
  bondPercent: '收/付款比例',
  bondAmount: '收/付款金额',
  remark: '备注',
});

/**
 * These columns are for `paymentList`, which is shown only for contracts from
 * `CENTRALIZED_PURCHASING_V2`.
 */
const paymentColumns = createColumns(120, {
  paymentType: '合同约定收/付款方式',
  paymentPercent: '收/付款方式对应合同比例(%)',
  paymentAmount: '收/付款(万元)',
});

const styles = StyleSheet.create({
  caption: { fontSize: 13, lineHeight: 20, color: Colors.PrimaryFontColor },
  grey: { color: Colors.PlaceholderTextColor },
});
