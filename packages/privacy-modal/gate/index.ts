export { PrivacyGate, type PrivacyGateProps } from './PrivacyGate';
export { PrivacySummaryDialog, type PrivacySummaryDialogProps } from './PrivacySummaryDialog';
export { usePrivacyAgree } from './usePrivacyAgree';
