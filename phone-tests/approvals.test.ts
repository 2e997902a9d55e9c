/*
 * Opens the approval screens as a buyer and looks for a text on them, using one process instance
 * wherever a screen needs an approval. A second test follows a longer path on iOS: from the
 * details of that approval to the member search, back with a selected approver, and on to a long
 * comment.
 */
import type { ApprovalRoutes } from '@pelloq/audit-center-v2';
import { fireEvent, screen } from '@testing-library/react-native/pure';
import { Platform } from 'react-native';
import { openApp, testScreens, waitForText } from './harness';

/**
 * Spread where a screen takes further parameters, and passed as it is where the approval is
 * enough.
 */
const instance = { processInstanceId: '70001' };

testScreens<ApprovalRoutes>('AuditCenterMiniApp', {
  TestPage: { as: 'buyer', shows: '发起审批' },
  ApprovalListScreen: { as: 'buyer', shows: '（T201-0092宗地）' },
  ApprovalDetailScreen: {
    as: 'buyer',
    params: { ...instance, searchType: 1 },
    shows: '物资采购部审批',
    sheetButton: '转交',
  },
  ApprovalCCScreen: { as: 'buyer', params: instance, shows: '选择抄送人' },
  ApprovalAgreeScreen: { as: 'buyer', params: { ...instance, agree: true }, shows: '确认同意' },
  ApprovalRejectScreen: { as: 'buyer', params: instance, shows: '选择退回节点' },
  ApprovalForwardScreen: { as: 'buyer', params: instance, shows: '选择转交人' },
  ApprovalMemberSearchScreen: { as: 'buyer', shows: '物资采购主管' },
  LowCodeTest: { as: 'buyer', shows: '合同名称' },
  ApprovalBillDetailScreen: {
    as: 'buyer',
    params: { formCode: 'contract', orgCode: '00010003', customProps: '{"bizId":"520001"}' },
    shows: '总计',
  },
  ApprovalLaunchFlowScreen: {
    as: 'buyer',
    params: { nodeCode: 'PURCHASE_PLAN_AUDIT', businessSysNo: '990001', orgCode: '00010003' },
    shows: '商务合约部会签',
  },
  ApprovalCountersignScreen: { as: 'buyer', params: instance, shows: '在我之后' },
});

test('keeps the comment field visible on iOS after approvers have been selected', async () => {
  // Never restored, because the keyboard opens in `afterEach` and depends on the platform.
  jest.replaceProperty(Platform, 'OS', 'ios');
  const params = { ...instance, searchType: 1 };
  await openApp('buyer', 'AuditCenterMiniApp', { screen: 'ApprovalDetailScreen', params });
  await waitForText('加签', 'ApprovalDetailScreen');
  fireEvent.press(screen.getByText('加签'));
  // Waits with findBy, because the search field belongs to a screen that opens only after the
  // press above.
  fireEvent.press(await screen.findByLabelText('按姓名、账号、手机号搜索'));
  await waitForText('方静怡', 'ApprovalMemberSearchScreen');
  fireEvent.press(screen.getByText('方静怡'));
  fireEvent.press(screen.getByText('确认'));
  await waitForText('加签给：');
  // The sentence has 10 characters, so 50 repetitions give 500. The selection below ends at 500,
  // which puts the cursor behind the last character of a text of many lines.
  const text = '请先核对清单与报价。'.repeat(50);
  // Sends the raw change event, because changeText would pass on the text without the cursor
  // position.
  fireEvent(screen.getByPlaceholderText(/^请填写/), 'change', { nativeEvent: { text, selection: { end: 500 } } });
});
