import { fireEvent, render, screen } from '@testing-library/react';
import type { ApprovalInstanceRecord } from '../records';
import { BillSection } from './BillSection';

jest.mock('../bill/ApprovalBillDetail', () => ({ ApprovalBillDetail: () => <input aria-label="合同名称" /> }));

test('a bill is fetched once somebody opens it, and keeps what is typed while it is folded', () => {
  render(<BillSection record={{} as ApprovalInstanceRecord} formCode="contract" />);
  const field = () => screen.queryByRole<HTMLInputElement>('textbox');
  const press = () => fireEvent.click(screen.getByText('审批单据详情'));
  expect(field()).toBeNull();
  press();
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '补充合同' } });
  press();
  expect(field()).toBeNull();
  press();
  expect(field()?.value).toBe('补充合同');
});
