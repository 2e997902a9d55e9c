import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../icon';
import { hideOverlay, type OverlayKey, showOverlay } from '../overlay/store';
import { ToastView } from '../overlay/ToastView';
import { themes } from '../overlay/theme';
import { Text } from '../text';

let visible: { key: OverlayKey; timer: ReturnType<typeof setTimeout> } | undefined;

/**
 * Shows a short message above everything until it has been read; a newer one takes its place. Texts come from servers
 * and errors too: one that is missing, or no text at all, shows nothing.
 */
export function showToast(text: unknown, icon?: IconName) {
  const message = typeof text === 'string' || typeof text === 'number' ? String(text).trim() : '';
  if (!message) return;

  hideToast();
  const key = showOverlay(<ToastView animated text={<ToastContent message={message} icon={icon} />} />, {
    floating: true,
  });
  visible = { key, timer: setTimeout(hideToast, readingTime(message)) };
}

function hideToast() {
  if (!visible) return;
  clearTimeout(visible.timer);
  hideOverlay(visible.key);
  visible = undefined;
}

const readingTime = (message: string) => Math.min(2000 + message.length * 40, 6000);

type ToastContentProps = {
  message: string;
  icon?: IconName;
};

function ToastContent({ message, icon }: ToastContentProps) {
  return (
    <View style={[styles.content, icon && styles.withIcon]}>
      {icon && <Icon name={icon} size={36} color={themes.default.toastTextColor} />}
      <Text style={styles.message}>{message}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 10 },
  withIcon: { minWidth: 88, paddingVertical: 4 },
  message: {
    color: themes.default.toastTextColor,
    fontSize: themes.default.toastFontSize,
    lineHeight: 22,
    textAlign: 'center',
  },
});
