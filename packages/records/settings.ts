import { useApplicationContext } from '@pelloq/application';

/** Codes from the platform's master data. They are configured for each deployment of the app. */
type MasterDataSettings = {
  /** Organisation of the company that runs the app. Used for users without their own organisation. */
  orgMerridanCode?: string;
  /** Code of the area whose children are the first level when the user selects an area. */
  areaRootCode?: string;
  [other: string]: unknown;
};

export function useMasterDataCodes(): MasterDataSettings {
  return useApplicationContext().config ?? {};
}
