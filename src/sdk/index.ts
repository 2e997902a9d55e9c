export { useFirstInstall } from './firstInstall';
export { SDKInitContext, SDKInitProvider, type SDKInitStatus, useNativeInitStatus } from './SDKInitProvider';
