import { type SystemSettingsPages, systemSettingsPages } from '@pelloq/platform/settings-pages';
import { getOS } from '@pelloq/platform/system';
import { useState } from 'react';

/**
 * Functions that open pages of the system settings. A page that only exists on the other platform opens this platform's
 * general settings instead.
 */
export function useSystemSettings() {
  const [pages] = useState(getSettingsPages);
  return pages;
}

function getSettingsPages(): SystemSettingsPages {
  const available = systemSettingsPages[getOS()];
  const otherPlatform = systemSettingsPages[getOS() === 'ios' ? 'android' : 'ios'];
  return { ...Object.fromEntries(Object.keys(otherPlatform).map(page => [page, available.default])), ...available };
}
