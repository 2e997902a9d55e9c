import { lazyRoot } from '@pelloq/navigation';
import { ModalWindow } from '@pelloq/ui-kit/modal';
import { StyleSheet, View } from 'react-native';
import { useKelbrinConfig } from '../config';
import { useAuthAgreement } from './useAuthAgreement';

// Hardly any start of the app needs them.
const MigrationAgreement = lazyRoot(() => import('./MigrationAgreement').then(root => root.MigrationAgreement));
const LegalPersonNotice = lazyRoot(() => import('./LegalPersonNotice').then(root => root.LegalPersonNotice));

export type AgreementNoticeModalProps = { themeColor?: string };

export function AgreementNoticeModal({ themeColor = '#1A72FF' }: AgreementNoticeModalProps) {
  const { authModalVisible, authModalHidden, legalModalVisible } = useAuthAgreement();
  const { authAgreement } = useKelbrinConfig();
  const noticeVisible = legalModalVisible && authModalHidden && authAgreement === 1;

  if (!authModalVisible && !noticeVisible) return null;
  return (
    <ModalWindow>
      <View style={styles.veil}>
        {authModalVisible ? (
          <MigrationAgreement themeColor={themeColor} />
        ) : (
          <LegalPersonNotice themeColor={themeColor} />
        )}
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.7)' },
});
