/*
 * Ties the screens for bids and tenders to their route names and builds the feature's navigation
 * stack from that one table. The exported component records the start and passes its props on to
 * the stack.
 */
import { createFeatureStack, type FeatureStackProps, type RouteTable } from '@pelloq/navigation/feature-stack';
import { useTrackFeatureStart } from '@pelloq/tracking/usage';
import { BidDetailScreen } from './detail/BidDetailScreen';
import { BidListScreen } from './list/BidListScreen';
import { TenderSearchScreen } from './list/TenderSearchScreen';
import type { BidRoutes } from './routes';

/**
 * The detail screen picks its tender out of `items`, so that parameter is required.
 */
export const routers: RouteTable<BidRoutes> = {
  BidListScreen: { component: BidListScreen, options: { title: '投标管理' } },
  BidDetailScreen: { component: BidDetailScreen, options: { title: '标讯详情' }, requiredParams: ['items'] },
  TenderSearchScreen: { component: TenderSearchScreen, options: { headerShown: false } },
};

export const { FeatureStack, generateRouter } = createFeatureStack(routers);

export function BidManageMiniApp(props: FeatureStackProps) {
  useTrackFeatureStart('投标管理', 'ev_business_bid_manager');

  return <FeatureStack {...props} />;
}
