import { showToast } from './showToast';

type ToastText = string | null | undefined;

/** Short feedback from anywhere; each function also works on its own. */
export const Toast = {
  info: (text: ToastText) => showToast(text),
  success: (text: ToastText) => showToast(text, 'ictoasts_sucess_c'),
  warning: (text: ToastText) => showToast(text, 'ictoasts_warm_c'),
  fail: (text: ToastText) => showToast(text, 'ictoasts_fail_c'),
};

export { showToast, showToast as default };
