/*
 * Follows one sample flow from its nodes to the finished request body. `getApproverSlots` creates
 * the slots, and the tests then look for an empty slot and build the request from the same slots
 * and approvers.
 */
import { createStartApprovalRequestBody, findSlotWithoutApprover, getApproverSlots } from './approvalRequest';

/**
 * Level 1 has two entries and becomes two slots, 11 and 12. Level 2 has no user list and adds no
 * slot.
 */
const slots = getApproverSlots({
  auditFlowNodeList: [
    {
      level: 1,
      levelStr: '一',
      auditFlowNodeSystemUserList: [
        { sysNo: 11, systemUserSysNo: 901, userFullName: '物资经理' },
        { sysNo: 12, systemUserSysNo: 902, userFullName: '商务经理' },
      ],
    },
    { level: 2, levelStr: '二' },
  ],
});

/**
 * Keyed by the slots' `sysNo`; slot 12 has two approvers.
 */
const approvers = { 11: [{ sysNo: 7, userFullName: '刘思远' }], 12: [{ sysNo: 8 }, { sysNo: 9 }] };

test('finds the first slot without an approver, including a slot whose selection was cleared', () => {
  // An empty array counts as no approver, so slot 12 is found. Its level text 一 has become 一级审批.
  expect(findSlotWithoutApprover(slots, { 11: approvers[11], 12: [] })?.levelStr).toBe('一级审批');
  expect(findSlotWithoutApprover(slots, { 11: approvers[11], 12: [] })?.sysNo).toBe(12);
  expect(findSlotWithoutApprover(slots, approvers)).toBeUndefined();
});

test('creates a node for each slot of a level and applies the notification setting to everyone', () => {
  const { InstanceCcSystemUserList, InstanceRequestList } = createStartApprovalRequestBody({
    nodeCode: '10001',
    organizationCode: '0001',
    flow: { sysNo: 5, auditNodeSysNo: 3 },
    slots,
    approvers,
    copyUsers: [{ sysNo: 4, userFullName: '周敏' }],
    notifies: false,
  });
  expect(InstanceCcSystemUserList).toEqual([{ IsSendMessage: false, SystemUserSysNo: 4, UserFullName: '周敏' }]);
  // Slots 11 and 12 stay separate nodes of level 1, and both approvers of slot 12 carry its role
  // 902.
  expect(InstanceRequestList).toEqual({
    RequestType: 0,
    AuditFlowSysNo: 5,
    Title: '',
    InstanceNodeList: [
      { Level: 1, IsSendSMS: false, AuditorList: [{ RoleSysNo: 901, SystemUserSysNo: 7 }] },
      {
        Level: 1,
        IsSendSMS: false,
        AuditorList: [
          { RoleSysNo: 902, SystemUserSysNo: 8 },
          { RoleSysNo: 902, SystemUserSysNo: 9 },
        ],
      },
    ],
  });
});
