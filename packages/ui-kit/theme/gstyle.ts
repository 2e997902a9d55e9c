/*
 * Provides styles for thin dividers and a padding for the back button's image that applies on iOS.
 */
import { getOS } from '@pelloq/platform/system';
import { Ribs } from './palette';

export const GStyle = {
  dividerHorizontal: { height: 0.5, backgroundColor: Ribs.Divider },
  dividerVertical: { width: 0.5, backgroundColor: Ribs.Divider },
  // As a getter, this asks for the system on each access, not when the module loads.
  get headerBackButtonBackImage() {
    return getOS() === 'ios' ? { paddingVertical: 15, paddingHorizontal: 11 } : {};
  },
};
