import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Signalo } from './Signalo';

type NotificationTipContainerViewProps = {
  /** Changing this value checks the notification setting again, for example on return from the system settings. */
  focused?: unknown;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Renders its children only while notifications are turned off. Pressing them opens the notification settings. */
export function NotificationTipContainerView({ focused, style, children }: NotificationTipContainerViewProps) {
  const [enabled, setEnabled] = useState(true);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `focused` only triggers another check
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
