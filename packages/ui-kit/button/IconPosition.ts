/**
 * Side of the button's content on which its icon is placed.
 */
export enum IconPosition {
  RIGHT = 0,
  LEFT = 1,
}
