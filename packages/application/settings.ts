type PushSettings = { tpnsAccessId: string; tpnsAccessKey: string; serverSuffix: string };

/** Settings of one deployment of the platform. A string that begins with "/" is a path on `origin`. */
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
    /** Base URL of the contract service for purchasing staff. */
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
  /** File storage service whose requests are signed with `appSecret`. */
  fss: { url: string; appName: string; appSecret: string };
  upgrade?: { url: string; token: string; secretKey: string };
  /**
   * Download URL of an updated web view engine for Android, and the SHA-256 digest of the file. It contains native
   * code, so a file with another digest is never unpacked.
   */
  webCore?: { url: string; digest: string };
  /** URL of a third-party service that shows a device its public IP address. */
  ipInformationUrl?: string;
  ludmer?: Record<string, unknown>;
  buildCode?: number;
  /** URL of the platform's website. */
  portalUrl: string;
  /**
   * URL of the user agreement with the new company that operates the platform. The remote configuration can override it
   * with `agreement.bexmontService`.
   */
  migrationAgreementUrl: string;
  /** Code of the root area, whose children form the top level of the area tree. */
  areaRootCode: string;
  /** Code of the organisation whose tenders are shown to users without an organisation. */
  orgMerridanCode: string;
  /** Base URL of the approval center. */
  auditUrl: string;
  /** Base URL of the approval center's file service. */
  auditFileUrl: string;
  /** Base URL of the approval center's file preview. */
  prewFileHostNew: string;
  /** File storage URL that is passed to the low-code pages of business documents. */
  oss: string;
  /** Service URLs that are passed to the low-code pages of business documents, by property name. */
  lowCodeUrls: Record<string, string>;
  /** URLs that receive usage events of low-code pages, by environment. Without a URL, no events are sent. */
  pageTracking?: { stg?: string; prd?: string; local?: string; qa?: string };
  uCenterPage: string;
  /** Web page that displays PDF files. The URL ends with "/". */
  pdfViewerUrl: string;
  /** Further URLs of the platform whose pages may receive the user's login token. */
  webHosts: string[];
};

/** Settings of the current environment, and information about the running app. */
export type AppConfig = AppSettings & {
  env: string;
  production: boolean;
  ludmer: Record<string, unknown> & { platform: string; version: string };
};
