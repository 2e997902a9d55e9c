/*
 * Declares which parameters each misconduct screen takes and derives the screens' props type and
 * the route name constants from that one map. Screens that let the user choose something hand the
 * result back through a function in their parameters.
 */
import type { OrganizationRecord } from '@pelloq/choosers/select-tree';
import type { AppScreenProps } from '@pelloq/navigation';
import type { Group } from '@pelloq/ui-kit/multi-select-tree';
import type { BadBehaviorSource, BadBehaviorType, RevertStatus } from './codes';
import type { MisconductFilterCondition } from './list/filterCondition';

export type OrganizationPick = {
  code?: string;
  name?: string;
  /** Organization to preselect when the organization screen opens again. */
  cacheOrgData?: Group<OrganizationRecord>;
};

type RecordKeys = { supBadBehaviorNo: string; badBehaviorType?: BadBehaviorType; dataSource?: string };

export type MisconductRoutes = {
  MisconductListScreen: undefined;
  MisconductDetailsScreen: RecordKeys;
  MisconductUpgradeDetailScreen: RecordKeys;
  MisconductApplyScreen: {
    supBadBehaviorNo: string;
    revertStatus?: RevertStatus;
    orgName?: string;
    badBehaviorSource?: BadBehaviorSource;
  };
  /**
   * The pick reaches the opening screen through callback. Both code and name are optional in it,
   * so the receiver must cope with a pick that has neither.
   */
  OrganizationScreen: { callback?: (pick: OrganizationPick) => void; cacheOrgData?: OrganizationPick['cacheOrgData'] };
  FilterScreen: {
    /**
     * condition and updateCondition have the shapes that useFilterCondition returns.
     */
    orgCode?: string;
    condition?: MisconductFilterCondition;
    updateCondition?: (changes: Partial<MisconductFilterCondition>) => void;
  };
};

export type MisconductScreenProps<Name extends keyof MisconductRoutes> = AppScreenProps<MisconductRoutes, Name>;

/**
 * The satisfies clause requires each route to map to its own name, so a missing or misspelt entry
 * does not compile.
 */
export const MisconductRouterNames = {
  MisconductListScreen: 'MisconductListScreen',
  MisconductDetailsScreen: 'MisconductDetailsScreen',
  MisconductUpgradeDetailScreen: 'MisconductUpgradeDetailScreen',
  MisconductApplyScreen: 'MisconductApplyScreen',
  OrganizationScreen: 'OrganizationScreen',
  FilterScreen: 'FilterScreen',
} as const satisfies { [Name in keyof MisconductRoutes]: Name };
