/*
 * Connects one status tab to its list: loads the tenders with the tab's status value and passes
 * them to `TenderList` with the remaining props.
 */
import type { ComponentProps } from 'react';
import type { BidStatus } from '../routes';
import { TenderList } from './TenderList';
import { useSupplierTenderList } from './useSupplierTenderList';

type BidTabPageProps = Omit<ComponentProps<typeof TenderList>, 'list'> & { status: BidStatus };

export function BidTabPage({ status, isTandrel, ...props }: BidTabPageProps) {
  const list = useSupplierTenderList({ status: status.value }, { isTandrel });
  return <TenderList {...props} list={list} isTandrel={isTandrel} />;
}
