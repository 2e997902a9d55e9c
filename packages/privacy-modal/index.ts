export { AgreementWebModal, type AgreementWebModalProps } from './AgreementWebModal';
export { PrivacyBackButton } from './PrivacyBackButton';
export { PrivacyGate, type PrivacyGateProps } from './PrivacyGate';
export { PrivacyHeader, type PrivacyHeaderProps } from './PrivacyHeader';
export { PrivacyNavBar, type PrivacyNavBarProps } from './PrivacyNavBar';
export { PrivacySummaryDialog, type PrivacySummaryDialogProps } from './PrivacySummaryDialog';
export { usePrivacyAgree } from './usePrivacyAgree';
