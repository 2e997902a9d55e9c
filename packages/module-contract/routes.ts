import type { AppScreenProps } from '@pelloq/navigation';

export type ContractRoutes = {
  /** `status`: the code or the name of the status to open with. */
  MConManagementScreen: { status?: string } | undefined;
  MConDetailsScreen: { sysNo: string | number };
};

export type ContractScreenProps<Name extends keyof ContractRoutes> = AppScreenProps<ContractRoutes, Name>;

export const MConRouterNames = {
  MConManagementScreen: 'MConManagementScreen',
  MConDetailsScreen: 'MConDetailsScreen',
} as const satisfies { [Name in keyof ContractRoutes]: Name };
