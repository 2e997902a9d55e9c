export { AgreementNoticeModal } from './AgreementNoticeModal';
export { type AuthAgreementData, useAuthAgreement } from './useAuthAgreement';
