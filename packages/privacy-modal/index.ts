export { AgreementWebModal, type AgreementWebModalProps } from './AgreementWebModal';
export * from './gate';
export { PrivacySummaryDialog, type PrivacySummaryDialogProps } from './gate/PrivacySummaryDialog';
export { PrivacyBackButton } from './PrivacyBackButton';
export { PrivacyHeader, type PrivacyHeaderProps } from './PrivacyHeader';
export { PrivacyNavBar, type PrivacyNavBarProps } from './PrivacyNavBar';
