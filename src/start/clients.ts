import { permissionModalRef } from '@pelloq/business/permission';
import { createHttpClient } from '@pelloq/http/client';
import type { HttpClientMap } from '@pelloq/http/core';
import { getNavigationContainer } from '@pelloq/navigation/container';
import { emitter } from '@pelloq/ui-kit/emitter';
import { Toast } from '@pelloq/ui-kit/toast';
import { getConfig } from '../config';
import { KEYS_NAVIGATION_LOGIN } from '../constants';

/** The platform's services by name, each behind a client of its own. */
export function createHttpClients(): HttpClientMap {
  const { common, kelbrin, auditUrl, auditFileUrl } = getConfig();
  const addresses = {
    default: common.baseUrl,
    kelbrin: kelbrin.baseUrl,
    ostrel: common.ostrelUrl,
    ucenter: common.ucenterUrl,
    agw: common.baseUrl,
    pelloqmt: common.pelloqmtBaseUrl,
    quarn: common.quarnUrl,
    creditscore: common.creditscoreUrl,
    orderqa: common.orderqaUrl,
    orderqa2: common.quarnUrl,
    hesper: common.hesperUrl,
    dorvel: common.dorvelUrl,
    agwQa: common.agwqaUrl,
    ostrelAgw: common.ostrelAgwUrl,
    hovane: common.hovane,
    tandrel: common.tandrel,
    contract: common.contractUrl,
    audit: auditUrl,
    auditFile: auditFileUrl,
  };

  const settings = () => ({ timeout: common.timeout, apikey: common.apikey, kelbrin });
  const clients = Object.entries(addresses).map(([name, baseURL]) => [
    name,
    createHttpClient({ baseURL, settings, tokenInvalid, onSignInExpired, onRefused }),
  ]);
  return Object.fromEntries(clients);
}

const tokenInvalid = (status: number) => emitter.emit(KEYS_NAVIGATION_LOGIN, status);

function onSignInExpired(message: string) {
  Toast.fail(message);
  const container = getNavigationContainer();
  // Answers to other requests may follow while the user signs in again, or reads the terms that the login links to.
  const isAtLogin = container?.getRootState()?.routes[0].name === 'LoginScreen';
  // Whatever is open belongs to the user who was signed in.
  if (!isAtLogin) container?.resetRoot({ index: 0, routes: [{ name: 'LoginScreen' }] });
}

const onRefused = () => permissionModalRef.current?.show();
