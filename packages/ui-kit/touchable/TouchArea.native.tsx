import type { TouchAreaProps } from './touchAreaProps';

/** A phone reaches beyond the edges by itself. */
export const TouchArea = (_: TouchAreaProps) => null;
