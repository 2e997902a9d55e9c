import { use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** 0 where nothing tells it. */
export function useStatusBarHeight() {
  return use(SafeAreaInsetsContext)?.top ?? 0;
}
