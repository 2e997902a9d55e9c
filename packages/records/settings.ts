import { useApplicationContext } from '@pelloq/application';

/** Codes of the platform's master data, which are configured for each deployment. */
type MasterDataSettings = {
  /** Organisation of the company that runs the app. Used for users without their own organisation. */
  orgMerridanCode?: string;
  /** Code of the area whose children form the top level. */
  areaRootCode?: string;
  [other: string]: unknown;
};

export function useMasterDataSettings(): MasterDataSettings {
  return useApplicationContext().config ?? {};
}
