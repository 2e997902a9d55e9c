import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { useIsNearViewport } from './useIsNearViewport';

type RowBlocksProps = {
  count: number;
  /** Estimated height of the rows that aren't rendered yet. */
  rowHeight: number;
  renderRow: (index: number) => ReactNode;
};

/** Number of rows that are rendered together. They fill most of a screen and render within one frame. */
const blockSize = 15;

/**
 * Renders the rows of a table of any length. Rows outside the visible area are only rendered once the user scrolls near
 * them, and then stay mounted.
 */
export function LazyTableRows({ count, ...block }: RowBlocksProps) {
  return Array.from({ length: Math.ceil(count / blockSize) }, (_, index) => {
    const start = index * blockSize;
    return <Block key={start} {...block} start={start} end={Math.min(start + blockSize, count)} />;
  });
}

type BlockProps = Omit<RowBlocksProps, 'count'> & { start: number; end: number };

function Block({ start, end, rowHeight, renderRow }: BlockProps) {
  const placeholder = useRef<View>(null);
  const isNear = useIsNearViewport(placeholder);
  if (start > 0 && !isNear) return <View ref={placeholder} style={{ height: (end - start) * rowHeight }} />;
  // The rows have a container of their own, so that adding them doesn't make the browser recalculate the layout of all
  // other rows.
  return <View>{Array.from({ length: end - start }, (_, offset) => renderRow(start + offset))}</View>;
}
