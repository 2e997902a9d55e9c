import type { AuditUser } from '../routes';

type SysNo = number | string;

export type AuditFlow = { sysNo: SysNo; flowName?: string; auditNodeSysNo?: SysNo };

/** Slot in an approval flow. The user selects one or more approvers for it, who must have a certain role. */
type Slot = { sysNo: SysNo; systemUserSysNo: SysNo; userFullName?: string };

type Level = { level: number; levelStr?: string; auditFlowNodeSystemUserList?: Slot[] };

export type FlowDetail = { auditFlowNodeList?: Level[] };

export type ApproverSlot = Slot & { level: number; levelStr: string };

/** Returns the slots of all levels of an approval flow in one list. */
export const getApproverSlots = ({ auditFlowNodeList = [] }: FlowDetail): ApproverSlot[] =>
  auditFlowNodeList.flatMap(({ level, levelStr = '', auditFlowNodeSystemUserList = [] }) =>
    auditFlowNodeSystemUserList.map(slot => ({
      ...slot,
      userFullName: slot.userFullName ?? '',
      level,
      levelStr: `${levelStr}级审批`,
    })),
  );

/** Approvers that the user has selected, by the ID (`sysNo`) of their slot in the approval flow. */
export type SelectedApprovers = Record<SysNo, AuditUser[] | undefined>;

export const findSlotWithoutApprover = (slots: ApproverSlot[], selected: SelectedApprovers) =>
  slots.find(({ sysNo }) => !selected[sysNo]?.length);

type InstanceChoice = {
  nodeCode: string;
  organizationCode: string;
  title?: string;
  flow: AuditFlow;
  slots: ApproverSlot[];
  approvers: SelectedApprovers;
  copyUsers: AuditUser[];
  notifies: boolean;
};

export function createStartApprovalRequestBody({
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
