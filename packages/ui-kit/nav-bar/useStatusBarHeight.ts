import { use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** Returns 0 without a safe-area provider. */
export function useStatusBarHeight() {
  return use(SafeAreaInsetsContext)?.top ?? 0;
}
