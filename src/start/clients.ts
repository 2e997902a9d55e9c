import { permissionModalRef } from '@pelloq/business/permission';
import { createHttpClient } from '@pelloq/http/client';
import type { HttpClientMap } from '@pelloq/http/core';
import { emitter } from '@pelloq/ui-kit/emitter';
import { Toast } from '@pelloq/ui-kit/toast';
import { getConfig } from '../config';
import { KEYS_NAVIGATION_LOGIN } from '../constants';
import { showLogin } from '../session';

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
  showLogin();
}

const onRefused = () => permissionModalRef.current?.show();
