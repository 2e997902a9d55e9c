import type { AppScreenProps } from '@pelloq/navigation';
import type { Status } from '@pelloq/records/status-tabs';
import type { ProcurementData } from './codes';

export type BidStatus = Status<string | number>;

/** What tells a tender from the others; the sibling app's services know theirs by numbers of their own. */
export type TenderKeys = { oldSysNo?: string | number; bidBasicInfoNo?: string };

/** A tender that the detail screen can show. */
export type TenderItem = TenderKeys & {
  bizTenderCode: string;
  dataSource: ProcurementData | string | number;
  tenderId: string | number;
  dataSourceType?: string | number;
};

export type BidDetailScreenParams = {
  /** The tenders that one can step through. */
  items?: TenderItem[];
  /** Position of the one to show first. */
  index?: number;
  /** Keys of that one, where its item doesn't hold them. */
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
