/*
 * Checks which buttons an assessment card shows and which screen a tap on the card opens. Each
 * case combines the record's button flags, its status and the user's permissions. The permissions
 * go into storage before rendering, and navigation is replaced by a mock that records the pushed
 * screen.
 */
import { CREDIT_SCORE_KEYS_USER_INFO } from '@pelloq/application/user';
import { createTestNetwork } from '@pelloq/http/testing';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { fireEvent, render, screen } from '@testing-library/react';
import type { AssessSimpleDetail } from '../service/assessments';
import { initUserInfo } from '../service/useUser';
import { AssessCard } from './AssessCard';

/**
 * Jest hoists the module mock above the imports and lets its factory refer to outer variables only
 * if their names start with `mock`. The inner arrow reads the variable when the hook runs, by
 * which time it is assigned.
 */
const mockPush = jest.fn();
jest.mock('../useCreditNavigation', () => ({ useCreditNavigation: () => ({ push: mockPush }) }));

const manage = (...rights: string[]) => rights.map(right => `quessa_evaluation-manage_${right}`);
const all = manage('edit', 'list', 'delete', 'confirm');
const appealed = (appealStatus: number) => ({ appealFlag: true, appealStatus, status: 30 });

// An undefined `opened` means that the tap pushes no screen, which can happen even when buttons
// are visible, as with flags 10010 and appeal status 50.
test.each<[button: string, status: Partial<AssessSimpleDetail>, rights: string[], shown: string, opened?: string]>([
  ['11111', { status: 10 }, manage('list'), '详情 历史数据', 'CreditscoreDetailScreen'],
  ['11000', { status: 10 }, all, '编辑 删除', 'CreditscoreAddScreen'],
  ['10000', { status: 70 }, [], '编辑', 'CreditscorePlusscoreSubmitScreen'],
  ['00110', { status: 20 }, all, '去确认 详情', 'CreditscoreDetailScreen'],
  ['001', appealed(30), all, '去确认', 'CreditscoreAppealConfirmScreen'],
  ['1', appealed(20), all, '编辑', 'CreditscoreAppealSubmitScreen'],
  ['10010', appealed(50), all, '编辑 详情', undefined],
  ['01111', { status: 30 }, [], '', undefined],
])('shows the buttons for flags %s, status %o and permissions %j', (button, status, functionList, shown, opened) => {
  KeyValueStorage.setItem(CREDIT_SCORE_KEYS_USER_INFO, JSON.stringify({ ...initUserInfo, functionList }));
  mockPush.mockClear();
  const data = { id: 1, ruleName: '供货及时率', supplierName: '恒泽建材', button, ...status } as AssessSimpleDetail;
  const { wrapper } = createTestNetwork();
  render(<AssessCard data={data} />, { wrapper });

  const names = screen.getAllByRole('button').map(({ textContent }) => textContent);
  expect(names.filter(name => /^(编辑|删除|去确认|详情|历史数据)$/.test(name ?? '')).join(' ')).toBe(shown);
  fireEvent.click(screen.getByText('恒泽建材'));
  expect(mockPush.mock.lastCall?.[0]).toBe(opened);
});
