import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../icon';
import { hideOverlay, type OverlayKey, showOverlay } from '../overlay/store';
import { ToastText, ToastView } from '../overlay/ToastView';
import { themes } from '../overlay/theme';

let visible: { key: OverlayKey; message: string; timer: ReturnType<typeof setTimeout> } | undefined;
/** Toast to show after the current one has been read. */
let nextToast: { text: string; icon?: IconName } | undefined;

/**
 * Shows a short message on top of everything. It disappears after the time needed to read it, or when a newer one
 * replaces it. Messages may come from servers and errors, so missing and non-text values are ignored.
 */
export function showToast(text: unknown, icon?: IconName) {
  const message = typeof text === 'string' || typeof text === 'number' ? String(text).trim() : '';
  if (!message) return;

  hideToast();
  const content = icon ? <ToastWithIcon icon={icon}>{message}</ToastWithIcon> : message;
  const key = showOverlay(<ToastView animated text={content} />, { floating: true });
  visible = { key, message, timer: setTimeout(showNextToast, getReadingTime(message)) };
}

/**
 * Shows a message after the current toast has been read. If a newer toast replaces it too early, it is shown again
 * afterwards. Returns a function that cancels it.
 */
export function queueToast(text: string, icon?: IconName) {
  const pending = { text: text.trim(), icon };
  nextToast = pending;
  if (!visible) showToast(text, icon);
  return () => {
    if (nextToast === pending) nextToast = undefined;
  };
}

function showNextToast() {
  // Drops the pending toast if it only repeats the message that the user has just read, such as a lost connection.
  if (visible && nextToast?.text.endsWith(visible.message)) nextToast = undefined;
  hideToast();
  if (nextToast) showToast(nextToast.text, nextToast.icon);
}

function hideToast() {
  if (!visible) return;
  clearTimeout(visible.timer);
  hideOverlay(visible.key);
  visible = undefined;
}

const getReadingTime = (message: string) => Math.min(2000 + message.length * 40, 6000);

function ToastWithIcon({ icon, children }: { icon: IconName; children: string }) {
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
