export { PermissionModal } from './PermissionModal';
