import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { useNearby } from './useNearby';

type RowBlocksProps = {
  count: number;
  /** Of a row that isn't drawn yet; a guess will do. */
  rowHeight: number;
  renderRow: (index: number) => ReactNode;
};

/** Fills most of a screen, and is drawn within a frame. */
const blockSize = 15;

/** The rows of a table of any length. Those out of sight are drawn when they come near, and then stay. */
export function RowBlocks({ count, ...block }: RowBlocksProps) {
  return Array.from({ length: Math.ceil(count / blockSize) }, (_, index) => {
    const start = index * blockSize;
    return <Block key={start} {...block} start={start} end={Math.min(start + blockSize, count)} />;
  });
}

type BlockProps = Omit<RowBlocksProps, 'count'> & { start: number; end: number };

function Block({ start, end, rowHeight, renderRow }: BlockProps) {
  const place = useRef<View>(null);
  const isNear = useNearby(place);
  if (start > 0 && !isNear) return <View ref={place} style={{ height: (end - start) * rowHeight }} />;
  // In a view of its own, so that its rows don't make the browser lay out all others anew.
  return <View>{Array.from({ length: end - start }, (_, offset) => renderRow(start + offset))}</View>;
}
