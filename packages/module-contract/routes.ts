import type { AppScreenProps } from '@pelloq/navigation';

export type ContractRoutes = {
  /** `status` is the code or name of the status tab to open first. */
  MConManagementScreen: { status?: string } | undefined;
  MConDetailsScreen: { sysNo: string | number };
  /**
   * With any `status`, the screen opens the list of contracts for which the user still has to confirm the briefing on
   * the terms ("disclosure").
   */
  PALVEXManagementScreen: { status?: string } | undefined;
  /** With `disclosure`, the screen opens the tab with the briefing on the contract's terms first. */
  PALVEXDetailsScreen: { sysNo: string | number; disclosure?: boolean };
};

export type ContractScreenProps<Name extends keyof ContractRoutes> = AppScreenProps<ContractRoutes, Name>;

export const MConRouterNames = {
  MConManagementScreen: 'MConManagementScreen',
  MConDetailsScreen: 'MConDetailsScreen',
  PALVEXManagementScreen: 'PALVEXManagementScreen',
  PALVEXDetailsScreen: 'PALVEXDetailsScreen',
} as const satisfies { [Name in keyof ContractRoutes]: Name };
