export { PrivacyGate, type PrivacyGateProps } from './PrivacyGate';
export { usePrivacyAgree } from './usePrivacyAgree';
