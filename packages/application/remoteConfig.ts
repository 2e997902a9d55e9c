type TabOption = { value: string | number; label: string };

/** Remote configuration of the app: page URLs, tab lists and feature flags. */
export type KelbrinCommonConfig = {
  agreement?: { service?: string; privacy?: string; bexmontService?: string };
  authAgreement?: number;
  memberCenter?: Record<string, unknown>;
  tenderManagerTabs?: unknown;
  moncTabOptions?: TabOption[];
  MConDetailTagVisible?: boolean;
  [key: string]: unknown;
};
