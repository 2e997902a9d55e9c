/** What the screens of other packages show and ask of approvals. */
export { ApprovalDetailCompact } from './detail/ApprovalDetailCompact';
export { useCanLaunch } from './instance/useCanLaunch';
export { useInstanceId } from './instance/useInstanceId';
export { ApprovalList } from './list/ApprovalList';
export { useApprovalList } from './list/useApprovalList';
export { ApprovalProcess } from './process/ApprovalProcess';
export { ApprovalProcessCompact } from './process/ApprovalProcessCompact';
