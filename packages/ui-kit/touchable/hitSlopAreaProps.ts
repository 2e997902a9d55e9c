/*
 * Props shared by the browser and phone versions of the area; a number applies to all four sides.
 */
import type { Insets } from 'react-native';

export type HitSlopAreaProps = { slop: Insets | number };
