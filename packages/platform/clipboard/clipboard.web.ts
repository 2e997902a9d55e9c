/*
 * Copies text with the browser's own clipboard, whose promise rejects if the browser denies
 * access.
 */
import type { ClipboardApi } from './types';

export const clipboard: ClipboardApi = {
  copyText: text => navigator.clipboard.writeText(text),
};
