/*
 * Opens the bid screens, with the details screen fed from the sandbox's own bids so that its
 * parameters match data that exists there.
 */
import type { BidRoutes } from '@pelloq/module-bidmanager';
import { createBids } from '../sandbox/areas/bids/data';
import { createTenders } from '../sandbox/areas/tenders/data';
import { testScreens } from './harness';

/** Bids in price adjustment, because their progress steps contain every kind of content. */
const items = createBids({ user: { companyId: 0, name: '', mobile: '', email: '' } }, 48, createTenders())
  .bids.filter(({ status }) => status === 'PRICE_ADJUSTMENT')
  .map(({ bidBasicInfoNo: number }) => ({ bizTenderCode: number, tenderId: number, dataSource: 'V2' }));

// The details screen gets the filtered bids as one list, in which a bid's number serves as both
// code and id.
testScreens<BidRoutes>('BidManageMiniApp', {
  BidListScreen: { shows: '公告待签收' },
  BidDetailScreen: { params: { items }, shows: '已提交投标文件' },
  TenderSearchScreen: { params: {}, shows: '招标单位' },
});
