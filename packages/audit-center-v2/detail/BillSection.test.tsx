import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import type { ApprovalInstanceRecord } from '../records';
import { BillSection } from './BillSection';

jest.mock('../bill/ApprovalBillDetail', () => ({ ApprovalBillDetail: () => <input aria-label="合同名称" /> }));

const show = (task: ComponentProps<typeof BillSection>['task']) => (
  <BillSection record={{} as ApprovalInstanceRecord} formCode="contract" task={task} />
);

test('a bill is fetched once somebody opens it, and keeps what is typed while it is folded', () => {
  render(show({ loading: true }));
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

/** What is asked for the user's task in turn: a task, none, or no answer yet. */
test.each([
  { answers: ['…', 'T1'], stays: true },
  { answers: ['T1', '…', 'T1'], stays: true },
  { answers: ['T1', '', 'T1'], stays: true },
  { answers: ['T1', '…', '', '…', 'T2'], stays: false },
  { answers: ['', 'T1'], stays: false },
])('an open bill is loaded anew for another task: $answers', ({ answers, stays }) => {
  const [first, ...later] = answers.map(taskId =>
    taskId === '…' ? { loading: true as const } : { loading: false as const, taskId, error: null },
  );
  const { rerender } = render(show(first));
  fireEvent.click(screen.getByText('审批单据详情'));
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '补充合同' } });
  for (const task of later) rerender(show(task));
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe(stays ? '补充合同' : '');
});
