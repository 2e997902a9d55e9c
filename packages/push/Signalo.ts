import { push, type TappedNotification } from '@pelloq/platform/push';
import { useEffect, useEffectEvent } from 'react';

type NotificationHandlers = { onNotificationClick?: (notification: TappedNotification) => void };

const { onNotificationClick, ...operations } = push;

/** The phone's push service. */
export const Signalo = operations;

export const SignaloEmitter = { onNotificationClick };

/** While the calling component is mounted, its latest handler is told of each notification that the user taps. */
export function useSignaloListener(handlers: NotificationHandlers) {
  const onClick = useEffectEvent((notification: TappedNotification) => handlers.onNotificationClick?.(notification));
  useEffect(() => SignaloEmitter.onNotificationClick(tapped => onClick(tapped)), []);
}
