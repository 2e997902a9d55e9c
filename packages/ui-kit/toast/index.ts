import { showToast, showToastLater } from './showToast';

type ToastText = string | null | undefined;

/** Short feedback from anywhere; each function also works on its own. */
export const Toast = {
  info: (text: ToastText) => showToast(text),
  success: (text: ToastText) => showToast(text, 'ictoasts_sucess_c'),
  warning: (text: ToastText) => showToast(text, 'ictoasts_warm_c'),
  fail: (text: ToastText) => showToast(text, 'ictoasts_fail_c'),
  /** What is shown may be out of date. Often follows the news that something was done, which it must not hide. */
  reloadFailed: (reason: string) => reason && showToastLater(`刷新失败：${reason}`, 'ictoasts_warm_c'),
};

export { showToast, showToast as default };
