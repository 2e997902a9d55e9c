/*
 * Loads two categories of shortcuts and supplies the handler that opens one. Each category is a
 * request of its own to the same URL, so they load and fail independently.
 */
import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';
import { AppURL } from '../../constants';
import { useHomeCardQuery } from '../../home-cards/useHomeCardQuery';
import { type AppShortcut, useOpenAppShortcut } from '../../partner-apps';

export type ShortcutApp = AppShortcut & {
  description?: string;
  /** URL of the icon. Ignored if `localUrl` is set. */
  logo?: string;
  localUrl?: ImageSourcePropType;
  /**
   * Applied after the tile's default icon style, so it can override size and position.
   */
  style?: StyleProp<ImageStyle>;
  backgroundColor?: string;
};

type ShortcutCategory = 'DAILY_OFFICE_WORK' | 'BUSINESS_SYSTEM' | 'ENABLING_APPLICATIONS' | 'COMPLAINTS_REPORT';

export const useShortcutApps = () => ({
  empowerApps: useShortcuts('ENABLING_APPLICATIONS'),
  lastApps: useShortcuts('COMPLAINTS_REPORT'),
  onJumpApp: useOpenAppShortcut(),
});

function useShortcuts(shortcutCatCode: ShortcutCategory) {
  const { data, loading } = useHomeCardQuery<ShortcutApp[]>({
    name: 'quarn',
    url: AppURL.HOME.SHORTCUT_HOME,
    option: { params: { shortcutCatCode } },
  });
  // `apps` is undefined until data arrives, and stays so if the answer has none.
  return { apps: data, loading };
}
