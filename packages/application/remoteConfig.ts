type TabOption = { value: string | number; label: string };

/** What the platform's configuration service decides for the app: page addresses, tab lists, switches. */
export type KelbrinCommonConfig = {
  agreement?: { service?: string; privacy?: string; bexmontService?: string };
  authAgreement?: number;
  memberCenter?: Record<string, unknown>;
  tenderManagerTabs?: unknown;
  moncTabOptions?: TabOption[];
  MConDetailTagVisible?: boolean;
  [key: string]: unknown;
};
