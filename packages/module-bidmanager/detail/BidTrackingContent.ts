import { createContext, use } from 'react';
import type { NodeActions } from './useNodeActions';
import type { TenderProgress } from './useTenderDetailData';

/** Tender of the detail screen and its actions, provided to all components on that screen. */
export type BidTracking = TenderProgress & {
  /** Whether change notices are loaded by `sysNo`, their ID in the older services, instead of `bidChangeNo`. */
  usesOldChangeIds: boolean;
  actions: NodeActions;
  openContactSheet: () => void;
};

export const BidTrackingContent = createContext<BidTracking | undefined>(undefined);

export function useTenderDetailContext() {
  const tracking = use(BidTrackingContent);
  if (!tracking) throw new Error('There is no tender around this component');
  return tracking;
}
