import { Colors } from '../colors';
/** Primary color of the purchaser's screens. The supplier's screens in this package use another one. */
export const PURCHASER_COLOR = Colors.InfoColor;
