import { useToken } from '@pelloq/http/session';
import { clearCookies } from '@pelloq/platform/cookies';
import { AccountType, Signalo } from '@pelloq/push';
import { userMenuRights, userOrgCode } from '@pelloq/records/rights';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useConfig, useRemoteConfig } from '../config';
import { useNativeInitStatus } from '../sdk';
import { clearUserInfo, useUserInfo } from '../session';
import { useWebCoreInstaller } from '../web-core';
import { useReloadAfterAbsence } from './useReloadAfterAbsence';

const ignore = () => {};

/**
 * Loads the user's permissions after the login, clears their data after the sign-out and keeps the push account up to
 * date.
 */
export function GlobalEffects() {
  const { token } = useToken();
  const { user } = useUserInfo();
  const loads = [userMenuRights.useLoad(), userOrgCode.useLoad()];
  const { pushInitSuccess } = useNativeInitStatus();
  const wasSignedIn = useRef(false);
  useRemoteConfig(true);
  useReloadAfterAbsence();

  const loadRights = useEffectEvent(() => {
    for (const load of loads) load().catch(ignore);
  });
  useEffect(() => {
    if (token) {
      wasSignedIn.current = true;
      return loadRights();
    }
    clearUserInfo();
    // Deletes the session token in the cookies, which would otherwise be sent to web pages that the next user opens.
    clearCookies();
    // Deletes downloaded files after a sign-out. Skipped at startup, where it would delay loading the login screen.
    if (wasSignedIn.current)
      import('../session/downloads').then(({ deleteDownloads: forgetDownloads }) => forgetDownloads()).catch(ignore);
  }, [token]);

  useEffect(() => {
    if (!pushInitSuccess) return;
    const { userId } = user;
    if (!userId) Signalo.clearAccounts();
    else Signalo.upsertAccounts([{ accountName: String(userId), accountType: AccountType.CUSTOM }]).catch(ignore);
  }, [pushInitSuccess, user]);

  const webCore = useWebCoreInstaller(useConfig().webCore);
  const installWebCore = useEffectEvent(() => void webCore.run().catch(ignore));
  useEffect(() => installWebCore(), []);

  return null;
}
