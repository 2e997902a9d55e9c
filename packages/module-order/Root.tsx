/*
 * Registers the order screens in a route table, builds the navigation stack and the router
 * generator from that table, and exports a component that renders the stack. The required
 * parameters are ones that the screens read without a fallback.
 */
import { createFeatureStack, type FeatureStackProps, type RouteTable } from '@pelloq/navigation/feature-stack';
import { useTrackFeatureStart } from '@pelloq/tracking/usage';
import { MOrderDetailsScreen } from './detail/MOrderDetailsScreen';
import { GoodsInfoScreen } from './goods/GoodsInfoScreen';
import { MOrderManagementScreen } from './list/MOrderManagementScreen';
import type { OrderRoutes } from './routes';

/** Named like the route table of the contract package, because other apps import both under this name. */
export const ContractModuleRouter: RouteTable<OrderRoutes> = {
  MOrderManagementScreen: { component: MOrderManagementScreen, options: { title: 'Pelloq订单' } },
  MOrderDetailsScreen: { component: MOrderDetailsScreen, requiredParams: ['id'], options: { title: '订单详情' } },
  GoodsInfoScreen: {
    component: GoodsInfoScreen,
    requiredParams: ['orderProductDetailList'],
    options: { title: '商品列表' },
  },
};

export const { FeatureStack, generateRouter } = createFeatureStack(ContractModuleRouter);

/**
 * Tracking is called here and not in a screen, so it does not depend on which order screen opens
 * first.
 */
export function OrderMiniApp(props: FeatureStackProps) {
  useTrackFeatureStart('Pelloq订单');

  return <FeatureStack {...props} />;
}
