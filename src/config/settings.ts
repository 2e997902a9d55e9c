import { pageOrigin } from '@pelloq/platform/system';

type PushSettings = { tpnsAccessId: string; tpnsAccessKey: string; serverSuffix: string };

/** The settings of one deployment of the platform. A text that begins with "/" is a path on `origin`. */
export type AppSettings = {
  origin?: string;
  version: string;
  fileUrl: string;
  imageUrl: string;
  uploadFileUrl: string;
  common: {
    baseUrl: string;
    hesperUrl: string;
    ucenterUrl: string;
    ostrelUrl: string;
    ostrelAgwUrl: string;
    pelloqmtBaseUrl: string;
    quarnUrl: string;
    agwqaUrl: string;
    orderqaUrl: string;
    creditscoreUrl: string;
    apikey: string;
    timeout: number;
    agwUrl: string;
    privacyUrl: string;
    serviceUrl: string;
    dorvelUrl: string;
    prewFileHost: string;
    hovane: string;
    tandrel: string;
  };
  wechat: { universalLink: string; miniProgramType: number; minProgramPath: string; appID: string };
  push: {
    android: PushSettings & {
      xiaomiAppId: string;
      xiaomiAppKey: string;
      oppoAppKey: string;
      oppoAppSecret: string;
      meizuAppId: string;
      meizuAppKey: string;
      vivoAppId: string;
      vivoAppKey: string;
    };
    ios: PushSettings;
  };
  sentry: { dsn: string };
  tencenthuiyan: { appid: string; licence: string; appBundleId: string };
  umeng: { android: { key: string }; ios: { key: string } };
  kelbrin: { baseUrl: string; secretKey: string; token: string };
  /** The signed file-storage service. */
  fss: { url: string; appName: string; appSecret: string };
  upgrade?: { url: string; token: string; secretKey: string };
  /** Archive of the web core for Android, and its SHA-256 digest: native code, so nothing else is ever unpacked. */
  webCore?: { url: string; digest: string };
  /** Start page of an outside service that tells a device its public address. */
  ipInformationUrl?: string;
  ludmer?: Record<string, unknown>;
  buildCode?: number;
  /** The platform's own site, which the legal-person notice names. */
  portalUrl: string;
  /** The new operator's agreement, unless the remote configuration names another page. */
  migrationAgreementUrl: string;
  /** Where the area tree begins. */
  areaRootCode: string;
  /** Organisation whose tenders a user without an organisation of their own sees. */
  orgMerridanCode: string;
  /** Further addresses whose pages are the platform's own and may learn who is signed in. */
  webHosts: string[];
};

export type Deployment = 'qa' | 'stg' | 'production';

export const BuildFlags = { production: process.env.EXPO_PUBLIC_PRODUCTION !== 'false' };

const built: Partial<Record<Deployment, AppSettings>> = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS ?? '{}');

export const hasSettings = (deployment: Deployment) => deployment in built;

export function settingsOf(deployment: Deployment): AppSettings {
  const settings = built[deployment] ?? built.qa ?? built.production;
  if (!settings) throw new Error(`This build has no settings for "${deployment}".`);
  // The sandbox serves the built browser app itself, whatever port it listens on.
  const servedFrom = __DEV__ ? undefined : pageOrigin();
  return settings.origin ? withOrigin(settings, servedFrom ?? settings.origin) : settings;
}

function withOrigin<Value>(value: Value, origin: string): Value {
  if (typeof value === 'string') return (value.startsWith('/') ? origin + value : value) as Value;
  if (Array.isArray(value)) return value.map(entry => withOrigin(entry, origin)) as Value;
  if (value === null || typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, withOrigin(entry, origin)])) as Value;
}
