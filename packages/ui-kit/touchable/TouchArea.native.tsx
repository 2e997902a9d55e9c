import type { TouchAreaProps } from './touchAreaProps';

/** Not needed on phones, which support `hitSlop` natively. */
export const TouchArea = (_: TouchAreaProps) => null;
