/** Where and when a finger came down. */
export type Press = { x: number; y: number; at: number };

/** How far from the first tap a hasty second one may land. */
const FINGERTIP = 40;

export const isNear = (one: Press, other?: Press) =>
  other !== undefined && Math.hypot(one.x - other.x, one.y - other.y) < FINGERTIP;

/** Where every back button stands. Whoever wants to go several steps back presses it again at once. */
export const isOnWayBack = ({ x, y }: Press) => x < 60 && y < 110;

let last: Press = { x: Number.NaN, y: Number.NaN, at: 0 };

/** For the guards, which see each press first, also those that they refuse. */
export function notePress(x: number, y: number) {
  last = { x, y, at: Date.now() };
  return last;
}

export const lastPress = () => last;
