import type { AppScreenProps } from '@pelloq/navigation';
import type { Status } from '@pelloq/records/status-tabs';
import type { ProcurementData } from './codes';

export type BidStatus = Status<string | number>;

/** IDs of a tender. The older services identify it by `oldSysNo`, the newer ones by `bidBasicInfoNo`. */
export type TenderKeys = { oldSysNo?: string | number; bidBasicInfoNo?: string };

/** Tender to display on the detail screen. */
export type TenderItem = TenderKeys & {
  bizTenderCode: string;
  dataSource: ProcurementData | string | number;
  tenderId: string | number;
  dataSourceType?: string | number;
};

export type BidDetailScreenParams = {
  /** Tenders that the user can step through. */
  items?: TenderItem[];
  /** Index of the tender to display first. */
  index?: number;
  /** IDs of the tender to display first, if its entry in `items` lacks them. */
  tenderDetail?: TenderKeys;
  tenderStatusName?: string;
  canCollect?: boolean;
};

export type BidRoutes = {
  BidListScreen: { status?: string } | undefined;
  BidDetailScreen: BidDetailScreenParams;
  TenderSearchScreen: { tabs?: BidStatus[] };
};

export type BidScreenProps<Name extends keyof BidRoutes> = AppScreenProps<BidRoutes, Name>;

export const RouterNames = {
  BidListScreen: 'BidListScreen',
  BidDetailScreen: 'BidDetailScreen',
  TenderSearchScreen: 'TenderSearchScreen',
} as const satisfies { [Name in keyof BidRoutes]: Name };
