/** Components and hooks for embedding approvals in the screens of other packages. */
export { ApprovalDetailCompact } from './detail/ApprovalDetailCompact';
export { useCheckCanSubmitForApproval } from './instance/useCheckCanSubmitForApproval';
export { useInstanceId } from './instance/useInstanceId';
export { ApprovalList } from './list/ApprovalList';
export { useApprovalList } from './list/useApprovalList';
export { ApprovalProcess } from './process/ApprovalProcess';
export { ApprovalProcessCompact } from './process/ApprovalProcessCompact';
