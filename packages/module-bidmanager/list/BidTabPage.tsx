import type { ComponentProps } from 'react';
import type { BidStatus } from '../routes';
import { TenderList } from './TenderList';
import { useBidList } from './useBidList';

type BidTabPageProps = Omit<ComponentProps<typeof TenderList>, 'list'> & { status: BidStatus };

export function BidTabPage({ status, isTandrel, ...props }: BidTabPageProps) {
  const list = useBidList({ status: status.value }, { isTandrel });
  return <TenderList {...props} list={list} isTandrel={isTandrel} />;
}
