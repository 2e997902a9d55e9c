/** What the screens of other packages show of approvals. */
export { ApprovalDetailCompact } from './detail/ApprovalDetailCompact';
export { useInstanceId } from './instance/useInstanceId';
export { ApprovalProcess } from './process/ApprovalProcess';
export { ApprovalProcessCompact } from './process/ApprovalProcessCompact';
