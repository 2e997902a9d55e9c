import { getUserFacingErrorMessage } from '@pelloq/http/core';
import { useEffect } from 'react';
import { queueToast, showToast } from './showToast';

type ToastText = string | null | undefined;

/**
 * Shows short messages on top of the app. Can be called from anywhere, and each function can be passed on by itself.
 */
export const Toast = {
  info: (text: ToastText) => showToast(text),
  success: (text: ToastText) => showToast(text, 'ictoasts_sucess_c'),
  warning: (text: ToastText) => showToast(text, 'ictoasts_warm_c'),
  fail: (text: ToastText) => showToast(text, 'ictoasts_fail_c'),
};

/**
 * Shows a toast when reloading a screen has failed. It waits until other toasts have been read, since a reload often
 * follows a successful action whose message must stay visible. It isn't shown if `failure` is cleared in the meantime.
 */
export function useReloadFailureToast(failure: Error | null | undefined) {
  useEffect(() => {
    const reason = failure && getUserFacingErrorMessage(failure);
    if (reason) return queueToast(`刷新失败：${reason}`, 'ictoasts_warm_c');
  }, [failure]);
}

export { queueToast, showToast, showToast as default };
