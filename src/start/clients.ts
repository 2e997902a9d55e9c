import { createHttpClient } from '@pelloq/http/client';
import type { HttpClientMap } from '@pelloq/http/core';
import { permissionModalRef } from '@pelloq/records/permission';
import { emitter } from '@pelloq/ui-kit/emitter';
import { Toast } from '@pelloq/ui-kit/toast';
import type { AxiosInstance } from 'axios';
import { getConfig } from '../config';
import { KEYS_NAVIGATION_LOGIN } from '../constants';
import { showLogin } from '../session';

/** The platform's services by name, each behind a client of its own. */
export function createHttpClients(): HttpClientMap {
  const { common, kelbrin, auditUrl, auditFileUrl } = getConfig();
  const addresses = {
    // The gateway: a company's own bids, contracts and qualifications, and the older approvals.
    default: common.baseUrl,
    // The configuration that the platform changes while the app is in use; takes signed requests.
    kelbrin: kelbrin.baseUrl,
    // Text-message codes for the sign-in, and the binding of accounts with partner apps.
    ostrel: common.ostrelUrl,
    // The user's account: profile, password, rights and roles, members, invoicing, agreements.
    ucenter: common.ucenterUrl,
    // The gateway as well: identity verification, and the areas, organisations, projects and categories to choose from.
    agw: common.baseUrl,
    // Public tenders: search, details, favourites.
    pelloqmt: common.pelloqmtBaseUrl,
    // The home tab, messages, news, procurement plans and the apps of the workbench.
    quarn: common.quarnUrl,
    // Supplier evaluation.
    creditscore: common.creditscoreUrl,
    // No request uses it.
    orderqa: common.orderqaUrl,
    // Orders of the Qintara channel.
    orderqa2: common.quarnUrl,
    // Sign-in.
    hesper: common.hesperUrl,
    // Misconduct records.
    dorvel: common.dorvelUrl,
    // No request uses it.
    agwQa: common.agwqaUrl,
    // Which partner apps the user's account is bound to, their addresses, and the user's organisation.
    ostrelAgw: common.ostrelAgwUrl,
    // Orders.
    hovane: common.hovane,
    // Provinces and cities for the tender search.
    tandrel: common.tandrel,
    // Contracts for purchasing staff.
    contract: common.contractUrl,
    // The approval center.
    audit: auditUrl,
    // Its files.
    auditFile: auditFileUrl,
  };

  const settings = () => ({ timeout: common.timeout, apikey: common.apikey, kelbrin });
  const createClient = (baseURL: string) =>
    createHttpClient({ baseURL, settings, tokenInvalid, onSignInExpired, onRefused });

  // Each is made when it is first asked for: all at once would take a tenth of the time to the login.
  const clients: HttpClientMap = {};
  for (const [name, baseURL] of Object.entries(addresses)) {
    let client: AxiosInstance | undefined;
    Object.defineProperty(clients, name, { enumerable: true, get: () => (client ??= createClient(baseURL)) });
  }
  return clients;
}

const tokenInvalid = (status: number) => emitter.emit(KEYS_NAVIGATION_LOGIN, status);

function onSignInExpired(message: string) {
  Toast.fail(message);
  showLogin();
}

const onRefused = () => permissionModalRef.current?.show() ?? false;
