/** A phone takes the tabs that aren't open out of its window by itself. */
export const outOfReach = undefined;
