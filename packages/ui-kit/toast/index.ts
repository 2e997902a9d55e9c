import { messageOf } from '@pelloq/http/core';
import { useEffect } from 'react';
import { showToast, showToastLater } from './showToast';

type ToastText = string | null | undefined;

/** Short feedback from anywhere; each function also works on its own. */
export const Toast = {
  info: (text: ToastText) => showToast(text),
  success: (text: ToastText) => showToast(text, 'ictoasts_sucess_c'),
  warning: (text: ToastText) => showToast(text, 'ictoasts_warm_c'),
  fail: (text: ToastText) => showToast(text, 'ictoasts_fail_c'),
};

/**
 * Tells that what is shown could not be loaded anew, unless it has been meanwhile: this often follows the news that
 * something was done, which it must not hide.
 */
export function useReloadFailure(failure: Error | null | undefined) {
  useEffect(() => {
    const reason = failure && messageOf(failure);
    if (reason) return showToastLater(`刷新失败：${reason}`, 'ictoasts_warm_c');
  }, [failure]);
}

export { showToast, showToast as default, showToastLater };
