import { Colors } from '../colors';
/** The purchaser's screens are blue within a package whose own colour is the supplier's. */
export const PURCHASER_COLOR = Colors.InfoColor;
