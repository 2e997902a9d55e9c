/*
 * Gives `testScreens` a table of approval screens, from the list to the countersigning. An entry
 * holds the role in `as`, a text in `shows` and, where the screen takes them, its params. The type
 * argument ties the table to the package's `ApprovalRoutes`.
 */
import type { ApprovalRoutes } from '@pelloq/audit-center-v2';
import { testScreens } from './harness';

/**
 * Shared so that these screens name one process; entries with a param of their own, such as
 * `searchType` or `agree`, spread it.
 */
const instance = { processInstanceId: '70001' };

testScreens<ApprovalRoutes>('AuditCenterMiniApp', {
  TestPage: { as: 'buyer', shows: '发起审批' },
  ApprovalListScreen: { as: 'buyer', shows: '深圳前海国际会议中心项目' },
  ApprovalDetailScreen: { as: 'buyer', params: { ...instance, searchType: 1 }, shows: '物资采购部审批' },
  ApprovalCCScreen: { as: 'buyer', params: instance, shows: '抄送审批' },
  ApprovalAgreeScreen: { as: 'buyer', params: { ...instance, agree: true }, shows: '审批' },
  ApprovalRejectScreen: { as: 'buyer', params: instance, shows: '审批驳回' },
  ApprovalForwardScreen: { as: 'buyer', params: instance, shows: '转交审批' },
  ApprovalMemberSearchScreen: { as: 'buyer', shows: '物资采购主管' },
  LowCodeTest: { as: 'buyer', shows: '合同名称' },
  ApprovalBillDetailScreen: {
    as: 'buyer',
    params: { formCode: 'assessment', orgCode: '00010003', customProps: '{"bizId":"910001"}' },
    shows: '审批单据详情',
  },
  ApprovalLaunchFlowScreen: { as: 'buyer', shows: '提交审批' },
  ApprovalCountersignScreen: { as: 'buyer', params: instance, shows: '加签审批' },
});
