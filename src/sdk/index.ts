export { useFirstInstall } from './firstInstall';
export { needPermissions, requestPermissionsByApp } from './permissions';
export { SDKInitContext, SDKInitProvider, type SDKInitStatus, useNativeInitStatus } from './SDKInitProvider';
