import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../icon';
import { hideOverlay, type OverlayKey, showOverlay } from '../overlay/store';
import { ToastText, ToastView } from '../overlay/ToastView';
import { themes } from '../overlay/theme';

let visible: { key: OverlayKey; message: string; timer: ReturnType<typeof setTimeout> } | undefined;
/** Told as soon as nothing else is to be read. */
let later: { text: string; icon?: IconName } | undefined;

/**
 * Shows a short message above everything until it has been read; a newer one takes its place. Texts come from servers
 * and errors too: one that is missing, or no text at all, shows nothing.
 */
export function showToast(text: unknown, icon?: IconName) {
  const message = typeof text === 'string' || typeof text === 'number' ? String(text).trim() : '';
  if (!message) return;

  hideToast();
  const content = icon ? <MarkedText icon={icon}>{message}</MarkedText> : message;
  const key = showOverlay(<ToastView animated text={content} />, { floating: true });
  visible = { key, message, timer: setTimeout(endToast, readingTime(message)) };
}

/**
 * Waits until the message in sight has been read, and comes again when a newer one takes its place. Gives how to call it
 * off.
 */
export function showToastLater(text: string, icon?: IconName) {
  const own = { text: text.trim(), icon };
  later = own;
  if (!visible) showToast(text, icon);
  return () => {
    if (later === own) later = undefined;
  };
}

function endToast() {
  // What was read may be its reason, such as a lost connection.
  if (visible && later?.text.endsWith(visible.message)) later = undefined;
  hideToast();
  if (later) showToast(later.text, later.icon);
}

function hideToast() {
  if (!visible) return;
  clearTimeout(visible.timer);
  hideOverlay(visible.key);
  visible = undefined;
}

const readingTime = (message: string) => Math.min(2000 + message.length * 40, 6000);

function MarkedText({ icon, children }: { icon: IconName; children: string }) {
  return (
    <View style={styles.marked}>
      <Icon name={icon} size={36} color={themes.default.toastTextColor} />
      <ToastText>{children}</ToastText>
    </View>
  );
}

const styles = StyleSheet.create({
  marked: { alignItems: 'center', gap: 10, minWidth: 88, paddingVertical: 4 },
});
