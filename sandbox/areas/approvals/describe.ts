/*
 * Builds the plain object that a detail screen shows for one approval. The status decides which
 * actions are offered, and each node's operations go through one helper that fills gaps with null
 * or an empty list. The instance itself is only read.
 */
import { NodeType } from './flows';
import { type Instance, type Operation, Status } from './instances';

/** Formats an approval and its nodes for the detail screen. */
export function describeRecord(instance: Instance) {
  const { from, kind, status } = instance;
  // Most actions need an ACTIVE approval. Revoking is also offered while it is PROCESSING, the
  // status it has after being sent back to its applicant.
  const isActive = status === Status.ACTIVE;

  return {
    processInstanceId: instance.id,
    processStatus: status,
    title: instance.title,
    instanceNo: instance.instanceNo,
    fromUserId: from.id,
    fromUserName: from.name,
    orgName: from.orgName,
    orgCode: from.orgCode,
    flowName: instance.flowName,
    auditNodeName: kind.name,
    startTime: instance.startTime,
    formCode: kind.formCode ?? null,
    bizId: instance.bizId,
    source: instance.source,
    rollbackModifyEnable: kind.code !== 'QUESSA_SUPPLIER_APPEAL_AUDIT',
    carbonCopyEnable: status !== Status.CANCEL,
    remindEnable: isActive,
    enableRevoke: isActive || status === Status.PROCESSING,
    forwardEnable: isActive,
    addAuditor: isActive,
    rollbackEnable: isActive,
    nodeRecords: instance.nodes.map(({ nodeId, name, type, status: nodeStatus, approvalType, operations }) => ({
      nodeId,
      name,
      type,
      status: nodeStatus,
      approvalType: approvalType ?? null,
      operators: type === NodeType.END || type === NodeType.CONDITION ? [] : operations.map(describeOperation),
    })),
  };
}

/**
 * Copies just the id and name of each user, so the other fields of a Person stay out of the
 * response. A task nobody has acted on yet has no time and gets null.
 */
const describeOperation = ({ user, action, time, forwardUser, rollbackTaskName, ...operation }: Operation) => ({
  assigneeUser: { id: user.id, name: user.name },
  operationType: action,
  operationTime: time ?? null,
  forwardUser: forwardUser ? { id: forwardUser.id, name: forwardUser.name } : null,
  rollbackTaskName: rollbackTaskName ?? null,
  comment: operation.comment ?? null,
  operationContent: operation.content ?? null,
  attachments: operation.attachments ?? [],
});
