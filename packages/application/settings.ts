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
    /** The contracts as purchasers see them. */
    contractUrl: string;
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
  /** The approval center, its files, and the viewer that previews them. */
  auditUrl: string;
  auditFileUrl: string;
  prewFileHostNew: string;
  /** What the pages of business bills are told: where files lie, and the services that their data comes from. */
  oss: string;
  lowCodeUrls: Record<string, string>;
  /** Services that are told how those pages are used, by environment; what has none isn't told. */
  pageTracking?: { stg?: string; prd?: string; local?: string; qa?: string };
  uCenterPage: string;
  /** The hosted page that draws a PDF; ends with "/". */
  pdfViewerUrl: string;
  /** Further addresses whose pages are the platform's own and may learn who is signed in. */
  webHosts: string[];
};

/** The settings that count now, with what is known of the running app. */
export type AppConfig = AppSettings & {
  env: string;
  production: boolean;
  ludmer: Record<string, unknown> & { platform: string; version: string };
};
