export { AuditRecord } from './AuditRecord';
