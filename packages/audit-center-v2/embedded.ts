/** What the screens of other packages show of approvals. */
export { ApprovalDetailCompact } from './detail/ApprovalDetailCompact';
export { useInstanceId } from './instance/useInstanceId';
export { ApprovalList } from './list/ApprovalList';
export { useApprovalList } from './list/useApprovalList';
export { ApprovalProcess } from './process/ApprovalProcess';
export { ApprovalProcessCompact } from './process/ApprovalProcessCompact';
