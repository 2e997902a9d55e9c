import type { AppScreenProps } from '@pelloq/navigation';

export type ContractRoutes = {
  /** `status`: the code or the name of the status to open with. */
  MConManagementScreen: { status?: string } | undefined;
  MConDetailsScreen: { sysNo: string | number };
  /** With any `status`, the contracts whose disclosure waits for the user. */
  PALVEXManagementScreen: { status?: string } | undefined;
  /** `disclosure`: begin with what is to be made known of the contract. */
  PALVEXDetailsScreen: { sysNo: string | number; disclosure?: boolean };
};

export type ContractScreenProps<Name extends keyof ContractRoutes> = AppScreenProps<ContractRoutes, Name>;

export const MConRouterNames = {
  MConManagementScreen: 'MConManagementScreen',
  MConDetailsScreen: 'MConDetailsScreen',
  PALVEXManagementScreen: 'PALVEXManagementScreen',
  PALVEXDetailsScreen: 'PALVEXDetailsScreen',
} as const satisfies { [Name in keyof ContractRoutes]: Name };
