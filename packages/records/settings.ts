import { useApplicationContext } from '@pelloq/application';

/** Codes of the platform's master data, which differ from one deployment to the other. */
type MasterDataSettings = {
  /** Organisation of the firm that the app is made for, which serves users without one of their own. */
  orgMerridanCode?: string;
  /** The area whose children are the top level. */
  areaRootCode?: string;
  [other: string]: unknown;
};

export function useMasterDataSettings(): MasterDataSettings {
  return useApplicationContext().config ?? {};
}
