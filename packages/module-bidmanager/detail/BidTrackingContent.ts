import { createContext, use } from 'react';
import type { NodeActions } from './useNodeActions';
import type { TenderProgress } from './useTenderDetailData';

/** The tender on the screen and what can be done with it, for all that is drawn below its page. */
export type BidTracking = TenderProgress & {
  /** Whether changes are looked up by their keys in the older services. */
  hasOldChangeKeys: boolean;
  actions: NodeActions;
  openContactSheet: () => void;
};

export const BidTrackingContent = createContext<BidTracking | undefined>(undefined);

export function useBidTracking() {
  const tracking = use(BidTrackingContent);
  if (!tracking) throw new Error('There is no tender around this component');
  return tracking;
}
