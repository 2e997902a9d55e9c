import type { AppScreenProps } from '@pelloq/navigation';

export type ContractRoutes = {
  /** `status` is the code or name of the status tab to open first. */
  MConManagementScreen: { status?: string } | undefined;
  MConDetailsScreen: { sysNo: string | number };
  /** Any `status` opens the list of contracts whose disclosure the user still has to confirm. */
  PALVEXManagementScreen: { status?: string } | undefined;
  /** `disclosure` opens the disclosure tab first. */
  PALVEXDetailsScreen: { sysNo: string | number; disclosure?: boolean };
};

export type ContractScreenProps<Name extends keyof ContractRoutes> = AppScreenProps<ContractRoutes, Name>;

export const MConRouterNames = {
  MConManagementScreen: 'MConManagementScreen',
  MConDetailsScreen: 'MConDetailsScreen',
  PALVEXManagementScreen: 'PALVEXManagementScreen',
  PALVEXDetailsScreen: 'PALVEXDetailsScreen',
} as const satisfies { [Name in keyof ContractRoutes]: Name };
