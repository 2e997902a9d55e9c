import { useIsFocused } from '@react-navigation/native';
import { StatusBar, type StatusBarProps } from 'react-native';

/** Status bar settings that hold while their screen is in front. */
export function FocusAwareStatusBar(props: StatusBarProps) {
  return useIsFocused() && <StatusBar {...props} />;
}
