/*
 * Renders the goods section with a single line and compares the text beside each label, so that
 * swapped figures are noticed.
 */
import { render, screen } from '@testing-library/react';
import { GoodsListModule } from './GoodsListModule';

test('shows each total of an order and each price of its goods next to the matching label', () => {
  // With 13% tax, 11.3 is 10 without tax; for 100 pieces that makes 1130, 1000 and a tax of 130.
  const line = { unitPrice: 11.3, taxRate: 0.13, quantity: 100, contractQuantity: 250, contractUnitPrice: 12.5 };
  const order = { orderTotalAmount: 1130, cumulativeAmount: 4520, priceTaxSepType: 'PRICE_TAX_SEP' as const };
  const data = { ...order, orderListDetails: [{ orderProductDetailList: [line] }] };
  render(<GoodsListModule data={data} onOpenAll={() => {}} />);
  expect(screen.getByText('订单金额').textContent).toBe('订单金额　1130元');
  expect(screen.getByText('累计订单金额').textContent).toBe('累计订单金额　4520元');
  const labels = ['订单数量', '订单单价', '除税单价', '含税合价', '除税合价', '税额', '合同数量', '合同单价'];
  // getByText fails on several matches, so the order has one line only.
  const rows = labels.map(label => screen.getByText(label).parentElement?.textContent);
  expect(rows).toEqual([
    '订单数量100',
    '订单单价11.3',
    '除税单价10',
    '含税合价1130',
    '除税合价1000',
    '税额130',
    '合同数量250',
    '合同单价12.5',
  ]);
});
