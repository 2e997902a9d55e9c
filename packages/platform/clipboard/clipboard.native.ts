/*
 * Copies text through Expo and drops the call's result, so callers only learn when it finished.
 */
import { setStringAsync } from 'expo-clipboard';
import type { ClipboardApi } from './types';

export const clipboard: ClipboardApi = {
  copyText: async text => void (await setStringAsync(text)),
};
