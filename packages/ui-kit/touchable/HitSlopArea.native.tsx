import type { HitSlopAreaProps } from './hitSlopAreaProps';

/** Not needed on phones, which support `hitSlop` natively. */
export const HitSlopArea = (_: HitSlopAreaProps) => null;
