/*
 * Wraps the platform alert in two helpers that report button presses through optional callbacks
 * instead of a return value. Button labels are Chinese unless the caller passes others.
 */
import { Alert } from '@pelloq/platform/alert';

type AlertTexts = { title?: string; ok?: string };

/** Shows native alerts: a confirmation with a boolean result, or a plain message. */
export function useAlert() {
  return {
    // `onAnswer` receives false from the cancel button and true from the other.
    confirm(
      message: string,
      onAnswer?: (confirmed: boolean) => void,
      { title = '', ok = '确定', cancel = '取消' }: AlertTexts & { cancel?: string } = {},
    ) {
      Alert.alert(title, message, [
        { text: cancel, onPress: () => onAnswer?.(false) },
        { text: ok, onPress: () => onAnswer?.(true) },
      ]);
    },

    alert(message: string, onClose?: () => void, { title = '', ok = '确定' }: AlertTexts = {}) {
      Alert.alert(title, message, [{ text: ok, onPress: () => onClose?.() }]);
    },
  };
}
