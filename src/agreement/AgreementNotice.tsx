/*
 * Covers the app with a dark modal layer and centers one of two notices on it, chosen by `about`.
 */
import { ModalWindow } from '@pelloq/ui-kit/modal';
import { StyleSheet, View } from 'react-native';
import { LegalPersonNotice } from './LegalPersonNotice';
import { MigrationAgreement } from './MigrationAgreement';

type AgreementNoticeProps = { about: 'migration' | 'legal-person'; themeColor: string };

export function AgreementNotice({ about, themeColor }: AgreementNoticeProps) {
  // The label for screen readers repeats the title that the chosen notice gives its `NoticeBox`,
  // so the two texts must change together.
  return (
    <ModalWindow aria-label={about === 'migration' ? 'Pelloq网用户协议' : '温馨提示'}>
      <View style={styles.veil}>
        {about === 'migration' ? (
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
