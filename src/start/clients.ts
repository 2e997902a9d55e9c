import { createHttpClient } from '@pelloq/http/client';
import type { HttpClientMap } from '@pelloq/http/core';
import { permissionModalRef } from '@pelloq/records/permission';
import { emitter } from '@pelloq/ui-kit/emitter';
import { Toast } from '@pelloq/ui-kit/toast';
import type { AxiosInstance } from 'axios';
import { getConfig } from '../config';
import { KEYS_NAVIGATION_LOGIN } from '../constants';
import { showLogin } from '../session';

/** Creates the HTTP clients, one for each of the platform's services. */
export function createHttpClients(): HttpClientMap {
  const { common, kelbrin, auditUrl, auditFileUrl } = getConfig();
  const baseUrls = {
    // Gateway for the company's own bids, contracts and qualifications, and for the older approvals.
    default: common.baseUrl,
    // Service for configuration that can change while the app is running. Requires signed requests.
    kelbrin: kelbrin.baseUrl,
    // Service that sends text message codes for the login and binds accounts to partner apps.
    ostrel: common.ostrelUrl,
    // User account service: profile, password, permissions and roles, members, invoicing, agreements.
    ucenter: common.ucenterUrl,
    // Same gateway as `default`, for identity verification and the lists of areas, organisations, projects and
    // categories.
    agw: common.baseUrl,
    // Service for public tenders: search, details and favourites.
    pelloqmt: common.pelloqmtBaseUrl,
    // Service for the home tab, messages, news, procurement plans and workbench apps.
    quarn: common.quarnUrl,
    // Supplier evaluation service.
    creditscore: common.creditscoreUrl,
    // Unused.
    orderqa: common.orderqaUrl,
    // Service for orders from the external sales channel Qintara.
    orderqa2: common.quarnUrl,
    // Login service.
    hesper: common.hesperUrl,
    // Service for misconduct records.
    dorvel: common.dorvelUrl,
    // Unused.
    agwQa: common.agwqaUrl,
    // Service that returns the user's organisation, the account's bindings to partner apps, and the URLs of these apps.
    ostrelAgw: common.ostrelAgwUrl,
    // Order service.
    hovane: common.hovane,
    // Service that lists the provinces and cities for the tender search.
    tandrel: common.tandrel,
    // Contract service for purchasing staff.
    contract: common.contractUrl,
    // Approval center service.
    audit: auditUrl,
    // File service of the approval center.
    auditFile: auditFileUrl,
  };

  const settings = () => ({ timeout: common.timeout, apikey: common.apikey, kelbrin });
  const createClient = (baseURL: string) =>
    createHttpClient({ baseURL, settings, tokenInvalid, onSignInExpired, onRefused });

  // Creates each client on first use. Creating all of them at startup would delay the login screen by a tenth.
  const clients: HttpClientMap = {};
  for (const [name, baseURL] of Object.entries(baseUrls)) {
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
