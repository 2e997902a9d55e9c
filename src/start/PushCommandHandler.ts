import { getInitialLink, onIncomingLink } from '@pelloq/platform/links';
import { getOS } from '@pelloq/platform/system';
import { useSignaloListener } from '@pelloq/push';
import { useEffect, useEffectEvent } from 'react';
import { useAppCmdNavigation } from '../session/commands';

/** Runs the navigation commands of tapped notifications and of links that open the app. */
export function PushCommandHandler() {
  const { cmdParseNavigation } = useAppCmdNavigation();

  const run = useEffectEvent((command?: string) => {
    const navigate = () => cmdParseNavigation(command).catch(() => {});
    // Waits on Android, which first restores the app's screens when the app returns to the foreground.
    if (getOS() === 'android') setTimeout(navigate, 1000);
    else navigate();
  });

  useSignaloListener({ onNotificationClick: notification => run(notification?.command) });

  useEffect(() => {
    getInitialLink().then(link => link && run(link));
    return onIncomingLink(link => link && run(link));
  }, []);

  return null;
}
