/*
 * Displays an HTML text in a sheet with a title bar and a close button. The parent owns the
 * visibility: the close button, the back button and a press on the backdrop all just call
 * `onClose`. The HTML gets a style element in front of it, which gives its tables the app's
 * colors.
 */
import { Icon } from '@pelloq/ui-kit/icon';
import { SheetWindow } from '@pelloq/ui-kit/modal';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { HtmlView } from '@pelloq/webview/html-view';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors, TableColors } from '../../colors';

type PALVEXDisclosureHtmlModalProps = { isVisible: boolean; data: string; onClose: () => void };

export function PALVEXDisclosureHtmlModal({ isVisible, data, onClose }: PALVEXDisclosureHtmlModalProps) {
  // The sheet reaches the top of the screen, so the header moves down by the top inset. The
  // content ends with the bottom inset plus 16, for example 34 + 16 = 50.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <SheetWindow
      aria-label="交底信息"
      visible={isVisible}
      onBackPress={onClose}
      onBackdropPress={onClose}
      style={styles.window}
    >
      <View style={[styles.header, { marginTop: top }]}>
        <Text style={styles.title}>交底信息</Text>
        <Touchable aria-label="关闭" onPress={onClose} style={styles.close}>
          <Icon name="icnavigation_close" size={20} color={Colors.PrimaryFontColor} />
        </Touchable>
      </View>
      <ScrollView tabIndex={0} contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}>
        <HtmlView html={`${tableStyles}${data}`} />
      </ScrollView>
    </SheetWindow>
  );
}

/**
 * React Native styles don't reach into HTML, so the colors are written into CSS here. The
 * `nth-child` rule is more specific than the plain `tr` rule and therefore wins for rows 2, 4, 6
 * and so on of each table section.
 */
const tableStyles = `<style>
  table { width: 100%; margin-bottom: 20px; }
  th, td { border-color: ${TableColors.border}; font-weight: normal; text-align: center; }
  th { background: ${TableColors.head}; font-size: 14px; }
  td { font-size: 12px; word-break: break-word; }
  tr { background: ${Colors.White}; }
  tr:nth-child(even) { background: ${TableColors.evenRow}; }
</style>`;

const styles = StyleSheet.create({
  window: { top: 0, backgroundColor: Colors.White },
  header: { height: 50, justifyContent: 'center' },
  title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: Colors.PrimaryFontColor },
  close: { position: 'absolute', top: 0, bottom: 0, left: 0, justifyContent: 'center', paddingHorizontal: 16 },
  content: { paddingHorizontal: 16 },
});
