import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Signalo } from './Signalo';

type NotificationTipContainerViewProps = {
  /** A change of it makes the view ask again, as when the user comes back from the settings. */
  focused?: unknown;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Shows its children, which invite to switch notifications on, while they are off; a press opens the settings. */
export function NotificationTipContainerView({ focused, style, children }: NotificationTipContainerViewProps) {
  const [enabled, setEnabled] = useState(true);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `focused` only says when to ask again
  useEffect(() => {
    Signalo.areNotificationsEnabled().then(setEnabled, () => {});
  }, [focused]);

  if (enabled) return null;
  return (
    <Pressable accessibilityRole="button" onPress={() => Signalo.openNotificationSetting()} style={style}>
      {children}
    </Pressable>
  );
}
