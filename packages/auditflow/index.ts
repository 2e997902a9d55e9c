export { useAuditFlag } from './useAuditFlag';
