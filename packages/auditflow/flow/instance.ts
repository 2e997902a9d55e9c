/*
 * Turns a loaded approval flow and the user's choices into the body of an approval request.
 * `slotsOf` flattens the nested levels into one list, `slotWithoutApprover` searches that list for
 * a gap, and `instanceOf` builds the request from it. Slots and chosen approvers are joined only
 * through the slot's `sysNo`, so both have to belong to the same flow.
 */
import type { AuditUser } from '../routes';

type SysNo = number | string;

export type AuditFlow = { sysNo: SysNo; flowName?: string; auditNodeSysNo?: SysNo };

/** A place in a flow that the user fills with approvers of one role. */
type Slot = { sysNo: SysNo; systemUserSysNo: SysNo; userFullName?: string };

type Level = { level: number; levelStr?: string; auditFlowNodeSystemUserList?: Slot[] };

export type FlowDetail = { auditFlowNodeList?: Level[] };

export type FlowSlot = Slot & { level: number; levelStr: string };

/** The places of all levels, one after another. */
export const slotsOf = ({ auditFlowNodeList = [] }: FlowDetail): FlowSlot[] =>
  auditFlowNodeList.flatMap(({ level, levelStr = '', auditFlowNodeSystemUserList = [] }) =>
    auditFlowNodeSystemUserList.map(slot => ({
      ...slot,
      userFullName: slot.userFullName ?? '',
      level,
      levelStr: `${levelStr}级审批`,
    })),
  );

/** By the slot's `sysNo`. */
export type ChosenApprovers = Record<SysNo, AuditUser[] | undefined>;

/**
 * Returns the first slot whose entry is missing or an empty array. Returns undefined if all slots
 * have an approver, and also for an empty list.
 */
export const slotWithoutApprover = (slots: FlowSlot[], chosen: ChosenApprovers) =>
  slots.find(({ sysNo }) => !chosen[sysNo]?.length);

type InstanceChoice = {
  nodeCode: string;
  organizationCode: string;
  title?: string;
  flow: AuditFlow;
  slots: FlowSlot[];
  approvers: ChosenApprovers;
  copyUsers: AuditUser[];
  notifies: boolean;
};

/**
 * Doesn't check completeness: a slot without approvers still becomes a node, with an empty
 * `AuditorList`. `notifies` applies to approvers and copy recipients alike.
 */
export function instanceOf({
  nodeCode,
  organizationCode,
  title = '',
  flow,
  slots,
  approvers,
  copyUsers,
  notifies,
}: InstanceChoice) {
  return {
    NodeCode: nodeCode,
    OrganizationCode: organizationCode,
    AuditNodeSysNo: flow.auditNodeSysNo,
    InstanceCcSystemUserList: copyUsers.map(({ sysNo, userFullName }) => ({
      IsSendMessage: notifies,
      SystemUserSysNo: sysNo,
      UserFullName: userFullName,
    })),
    InstanceRequestList: {
      RequestType: 0,
      AuditFlowSysNo: flow.sysNo,
      Title: title,
      InstanceNodeList: slots.map(slot => ({
        Level: slot.level,
        IsSendSMS: notifies,
        AuditorList: (approvers[slot.sysNo] ?? []).map(({ sysNo }) => ({
          RoleSysNo: slot.systemUserSysNo,
          SystemUserSysNo: sysNo,
        })),
      })),
    },
  };
}
