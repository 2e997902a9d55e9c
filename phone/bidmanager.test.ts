/*
 * Gives `testScreens` three bid screens, two with params, and a text for each.
 */
import type { BidRoutes } from '@pelloq/module-bidmanager';
import { testScreens } from './harness';

testScreens<BidRoutes>('BidManageMiniApp', {
  BidListScreen: { shows: '公告待签收' },
  BidDetailScreen: { params: { items: [] }, shows: '暂无数据' },
  TenderSearchScreen: { params: {}, shows: '招标单位' },
});
