/*
 * Checks when the section mounts the bill and when it discards what the user entered there. A
 * plain text input stands in for the bill, and its value shows whether the same instance survived.
 * Lookups of the task are passed as props, so rerendering replays a sequence of them.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { AxiosError } from 'axios';
import type { ComponentProps } from 'react';
import type { ApprovalInstanceRecord } from '../records';
import { BillSection } from './BillSection';

jest.mock('../bill/ApprovalBillDetail', () => ({ ApprovalBillDetail: () => <input aria-label="合同名称" /> }));

const show = (task: ComponentProps<typeof BillSection>['task']) => (
  <BillSection record={{} as ApprovalInstanceRecord} formCode="contract" task={task} />
);

test('loads the bill when the section is first expanded, and keeps the entered text while it is collapsed', () => {
  render(show({ loading: true }));
  // Role queries skip elements that are hidden from accessibility, so null means either not
  // mounted or only hidden. The text that is back after the third press proves that the second one
  // merely hid the field.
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

/**
 * Possible states of the lookup. A plain error is an answer, namely that the user has no task,
 * whereas an `AxiosError` without a response leaves this unknown.
 */
const loading = { loading: true as const };
const found = (taskId: string) => ({ loading: false as const, taskId, error: null });
const none = { loading: false as const, taskId: undefined, error: new Error('您没有操作权限') };
const failed = { ...none, error: new AxiosError('Network Error') };

// Only a different known answer discards the text. After T1 and a failure, T2 still counts as
// another task. After none and a failure, T1 does too, but after loading and a failure, T1 is the
// first answer and the text stays.
test.each([
  { name: 'the first task', lookups: [loading, found('T1')], keepsText: true },
  { name: 'the same task again', lookups: [found('T1'), loading, found('T1')], keepsText: true },
  { name: 'the same task after none', lookups: [found('T1'), none, found('T1')], keepsText: true },
  { name: 'the first task after a failed lookup', lookups: [loading, failed, loading, found('T1')], keepsText: true },
  { name: 'another task', lookups: [found('T1'), loading, none, loading, found('T2')], keepsText: false },
  { name: 'another task after a failed lookup', lookups: [found('T1'), failed, found('T2')], keepsText: false },
  { name: 'a task after none', lookups: [none, failed, found('T1')], keepsText: false },
])('keeps the text of an open bill for $name: $keepsText', ({ lookups: [first, ...later], keepsText }) => {
  const { rerender } = render(show(first));
  fireEvent.click(screen.getByText('审批单据详情'));
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '补充合同' } });
  for (const task of later) rerender(show(task));
  // The section has to stay expanded even after a reset, because `getByRole` throws if there is no
  // visible input.
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe(keepsText ? '补充合同' : '');
});
