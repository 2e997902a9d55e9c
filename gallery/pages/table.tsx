/*
 * Renders the data-driven `Table2` in six samples and the hand-assembled `Table` with its row and
 * column parts in a seventh. Rows and column definitions are built once when the module loads, and
 * the page has no state, so repeated renders pass the same `payments`, `columns` and
 * `withFixedColumn` arrays. The samples vary the number of rows, paging, the sticky head and the
 * fixed first column.
 */
import { TabCols, Table, Table2, type Table2Props, TabRow, TabRows } from '@pelloq/ui-kit/table';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet } from 'react-native';
import { Sample, Samples } from '../Sample';

export const title = 'Table';

const materials = [
  '螺纹钢 HRB400E',
  '商品混凝土 C30',
  '加气混凝土砌块',
  '镀锌钢管',
  '防水卷材（SBS 改性沥青，4 mm 厚）',
];
/**
 * Rows vary in a predictable way. Index 3 has the number 4 and a null amount, as has every seventh
 * row after it. Indexes divisible by 4 get the shorter supplier name. The day wraps after 28, so
 * index 28 is the 1st again.
 */
const payments = Array.from({ length: 48 }, (_, index) => ({
  number: index + 1,
  material: materials[index % materials.length],
  amount: index % 7 === 3 ? null : (index + 1) * 12.5,
  supplier: index % 4 ? '武汉建工物资有限公司' : '中南钢铁',
  date: `2026-12-${String((index % 28) + 1).padStart(2, '0')}`,
}));

/**
 * Repeats the 48 payments. `number` comes after the spread and replaces the copied one, so index
 * 48 has the data of the first payment but the number 49, and numbers stay unique.
 */
const manyPayments = Array.from({ length: 1000 }, (_, index) => ({ ...payments[index % 48], number: index + 1 }));

/**
 * The order matters: the first column becomes the fixed one, the first two make up the empty
 * sample, and the five `summary` entries follow it, with 14700 in the third place for `amount`.
 */
const columns: Table2Props<(typeof payments)[number]>['columns'] = [
  { title: '序号', dataIndex: 'number', width: '60' },
  { title: '材料', dataIndex: 'material', width: '130' },
  {
    title: '金额(万元)',
    dataIndex: 'amount',
    render: amount => <Text style={styles.amount}>{String(amount)}</Text>,
  },
  { title: '供应商', dataIndex: 'supplier', maxLength: 8 },
  { title: '日期', dataIndex: 'date' },
];
/**
 * Copies the first column before adding `fixed`. Setting it on the original object would also fix
 * the column in the samples that use `columns`.
 */
const [first, ...others] = columns;
const withFixedColumn = [{ ...first, fixed: true }, ...others];

export function Page() {
  return (
    <Samples>
      <Sample name="Plain" style={styles.area}>
        <Table2 columns={columns} dataSource={payments.slice(0, 5)} />
      </Sample>
      <Sample name="Paged, fixed first column" style={styles.area}>
        <Table2
          columns={withFixedColumn}
          dataSource={payments}
          pagination={{}}
          bordered
          summary={['总计', '', 14700, '', '']}
        />
      </Sample>
      <Sample name="Head stays, fixed first column" style={styles.area}>
        <Table2 columns={withFixedColumn} dataSource={payments} sticky bordered style={styles.low} />
      </Sample>
      <Sample name="Head stays" style={styles.area}>
        <Table2
          columns={columns}
          dataSource={payments}
          sticky
          style={styles.low}
          rowStyle={index => index % 2 === 1 && styles.odd}
        />
      </Sample>
      <Sample name="Two columns, empty" style={styles.area}>
        <Table2 columns={columns.slice(0, 2)} dataSource={[]} pagination={{}} bordered />
      </Sample>
      <Sample name="1,000 rows" style={styles.area}>
        <Table2 columns={withFixedColumn} dataSource={manyPayments} bordered />
      </Sample>
      <Sample name="By hand">
        <Table borderStyle={{ borderWidth: 1, borderColor: Palette.Text.Tip }}>
          <TabRow data={['等级', '分值']} widthArr={[80, 100]} textStyle={styles.cell} />
          <TabRows
            data={[
              ['A', '90–100'],
              ['B', '80–89'],
            ]}
            widthArr={[80, 100]}
            textStyle={styles.cell}
          />
        </Table>
        <Table borderStyle={{ borderWidth: 1, borderColor: Palette.Text.Tip }}>
          <TabCols
            data={[
              ['上', '下'],
              ['左', '右'],
            ]}
            widthArr={[40, 40]}
            heightArr={[30, 60]}
            textStyle={styles.cell}
          />
        </Table>
      </Sample>
    </Samples>
  );
}

const styles = StyleSheet.create({
  area: { paddingVertical: 8 },
  low: { height: 280 },
  odd: { backgroundColor: '#FAFBFC' },
  amount: { paddingLeft: 5, fontSize: 12, color: Palette.Theme.Danger },
  cell: { padding: 6, fontSize: 13 },
});
