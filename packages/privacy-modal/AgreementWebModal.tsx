/*
 * Shows a web page in a sheet below a header with a back button. The caller owns the visibility:
 * the button and the system's back action just call `setVisible(false)`, and the sheet stays until
 * `visible` changes.
 */
import { SheetWindow } from '@pelloq/ui-kit/modal';
import { Palette } from '@pelloq/ui-kit/theme';
import { WebView } from '@pelloq/webview';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackIconButton } from './PrivacyBackButton';
import { PrivacyHeader } from './PrivacyHeader';

export type AgreementWebModalProps = {
  title: string;
  source: { uri: string; headers?: Record<string, string> };
  visible: boolean;
  setVisible: (visible: boolean) => void;
};

export function AgreementWebModal({ title, source, visible, setVisible }: AgreementWebModalProps) {
  const { bottom } = useSafeAreaInsets();
  const close = () => setVisible(false);

  // The header's default back button does nothing without a previous screen, even if it has a
  // handler, so `leftView` is a plain icon button.
  return (
    <SheetWindow
      aria-label={title}
      visible={visible}
      onBackPress={close}
      style={[styles.page, { paddingBottom: bottom }]}
    >
      <PrivacyHeader title={title} offset={35} leftView={<BackIconButton onPress={close} />} />
      <View style={styles.content}>
        <WebView source={source} />
      </View>
    </SheetWindow>
  );
}

const styles = StyleSheet.create({
  page: { top: 0, backgroundColor: Palette.Theme.White },
  content: { flex: 1 },
});
