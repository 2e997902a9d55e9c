import { useIsFocused } from '@react-navigation/native';
import { StatusBar, type StatusBarProps } from 'react-native';

/** Applies status bar settings only while the screen is focused. */
export function FocusAwareStatusBar(props: StatusBarProps) {
  return useIsFocused() && <StatusBar {...props} />;
}
