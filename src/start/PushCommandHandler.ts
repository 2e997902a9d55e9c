import { getInitialLink, onLink } from '@pelloq/platform/links';
import { getOS } from '@pelloq/platform/system';
import { useSignaloListener } from '@pelloq/push';
import { useEffect, useEffectEvent } from 'react';
import { useAppCmdNavigation } from '../session/commands';

/** Lets tapped notifications and links open any screen of the app. */
export function PushCommandHandler() {
  const { cmdParseNavigation } = useAppCmdNavigation();

  const run = useEffectEvent((command?: string) => {
    const navigate = () => cmdParseNavigation(command).catch(() => {});
    // Coming to the foreground, Android restores the app's screens first.
    if (getOS() === 'android') setTimeout(navigate, 1000);
    else navigate();
  });

  useSignaloListener({ onNotificationClick: notification => run(notification?.command) });

  useEffect(() => {
    getInitialLink().then(link => link && run(link));
    return onLink(link => link && run(link));
  }, []);

  return null;
}
