import { push, type TappedNotification } from '@pelloq/platform/push';
import { useEffect, useEffectEvent } from 'react';

type NotificationHandlers = { onNotificationClick?: (notification: TappedNotification) => void };

const { onNotificationClick, ...operations } = push;

/** Functions of the native push module, except the events. */
export const Signalo = operations;

export const SignaloEmitter = { onNotificationClick };

/** Calls the handler for each notification that the user taps while the component is mounted. */
export function useSignaloListener(handlers: NotificationHandlers) {
  const onClick = useEffectEvent((notification: TappedNotification) => handlers.onNotificationClick?.(notification));
  useEffect(() => SignaloEmitter.onNotificationClick(notification => onClick(notification)), []);
}
