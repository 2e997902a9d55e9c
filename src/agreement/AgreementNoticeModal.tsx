/*
 * Decides from the flags of `useAuthAgreement` and the remote configuration whether the user sees
 * the migration agreement, the legal person notice or nothing.
 */
import { Colors } from '@pelloq/look/colors';
import { createLazyComponent } from '@pelloq/navigation';
import { useRemoteConfig } from '../config';
import { useAuthAgreement } from './useAuthAgreement';

// Loaded lazily, because the notice is rarely shown.
const AgreementNotice = createLazyComponent(() => import('./AgreementNotice').then(root => root.AgreementNotice), {
  overApp: true,
});

export type AgreementNoticeModalProps = { themeColor?: string };

export function AgreementNoticeModal({ themeColor = Colors.InfoColor }: AgreementNoticeModalProps) {
  const { authModalVisible, authModalHidden, legalModalVisible } = useAuthAgreement();
  const { authAgreement } = useRemoteConfig();

  // The agreement takes precedence and doesn't depend on `authAgreement`.
  if (authModalVisible) return <AgreementNotice about="migration" themeColor={themeColor} />;
  // The second notice needs `authModalHidden` as well, because an agreement that isn't visible
  // doesn't yet count as hidden.
  const awaitsLegalPerson = legalModalVisible && authModalHidden && authAgreement === 1;
  return awaitsLegalPerson && <AgreementNotice about="legal-person" themeColor={themeColor} />;
}
