import { type SettingsPages, settingsPages } from '@pelloq/platform/settings-pages';
import { getOS } from '@pelloq/platform/system';
import { useState } from 'react';

/** Opens pages of the system's settings; one that only the other system has leads to this one's general page. */
export function useSystemSettings() {
  const [pages] = useState(offeredPages);
  return pages;
}

function offeredPages(): SettingsPages {
  const own = settingsPages[getOS()];
  const other = settingsPages[getOS() === 'ios' ? 'android' : 'ios'];
  return { ...Object.fromEntries(Object.keys(other).map(page => [page, own.default])), ...own };
}
