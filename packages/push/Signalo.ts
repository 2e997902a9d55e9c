import { push, type TappedNotification } from '@pelloq/platform/push';
import { useEffect, useEffectEvent } from 'react';

type NotificationHandlers = { onNotificationClick?: (notification: TappedNotification) => void };

const { onNotificationClick, ...operations } = push;

/** Functions of the native push module. Its events are in `SignaloEmitter`. */
export const Signalo = operations;

export const SignaloEmitter = { onNotificationClick };

/** Calls `onNotificationClick` for each notification that the user taps while the component is mounted. */
export function useSignaloListener(handlers: NotificationHandlers) {
  const onClick = useEffectEvent((notification: TappedNotification) => handlers.onNotificationClick?.(notification));
  useEffect(() => SignaloEmitter.onNotificationClick(notification => onClick(notification)), []);
}
