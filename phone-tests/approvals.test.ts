import type { ApprovalRoutes } from '@pelloq/audit-center-v2';
import { testScreens } from './harness';

const instance = { processInstanceId: '70001' };

testScreens<ApprovalRoutes>('AuditCenterMiniApp', {
  TestPage: { as: 'buyer', shows: '发起审批' },
  ApprovalListScreen: { as: 'buyer', shows: '（T201-0092宗地）' },
  ApprovalDetailScreen: { as: 'buyer', params: { ...instance, searchType: 1 }, shows: '物资采购部审批', asks: '转交' },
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
