export { type AuditFlowRoutes, RouterNames } from './routes';
export { useAuditFlag } from './useAuditFlag';
