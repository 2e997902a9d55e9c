import type { OrderRoutes } from '@pelloq/module-order';
import { testScreens } from './harness';

testScreens<OrderRoutes>('OrderMiniApp', {
  MOrderManagementScreen: { shows: 'DD-' },
  MOrderDetailsScreen: { params: { id: '730000000' }, shows: 'DD-' },
  GoodsInfoScreen: { params: { orderProductDetailList: [] }, shows: '暂无' },
});
