import { Toast } from '@pelloq/ui-kit/toast';
import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';
import { AppURL } from '../../constants';
import { useCardQuery } from '../../home-cards/cardQuery';
import { useThirdJump } from '../../partner-apps';

export type ShortcutApp = {
  code?: string;
  name: string;
  description?: string;
  /** A page, or a command address for an app without `ticketFlag`. */
  linkUrl?: string;
  ticketFlag?: boolean | number;
  type?: string;
  /** False while the app is still being built. */
  enable?: boolean;
  /** Address of the icon; `localUrl` stands in its place. */
  logo?: string;
  localUrl?: ImageSourcePropType;
  style?: StyleProp<ImageStyle>;
  backgroundColor?: string;
};

type ShortcutCategory = 'DAILY_OFFICE_WORK' | 'BUSINESS_SYSTEM' | 'ENABLING_APPLICATIONS' | 'COMPLAINTS_REPORT';

export const tellUnderConstruction = () => Toast.warning('建设中,敬请期待！');

export function useShortcutApps() {
  const { handleAPPJump } = useThirdJump();
  const empowerApps = useShortcuts('ENABLING_APPLICATIONS');
  const lastApps = useShortcuts('COMPLAINTS_REPORT');

  function onJumpApp({ enable, code = '', ticketFlag, linkUrl, type }: ShortcutApp) {
    if (enable) handleAPPJump({ innerAppKey: code, ticketFlag, jumpUrl: linkUrl, type });
    else tellUnderConstruction();
  }

  return { empowerApps, lastApps, onJumpApp };
}

function useShortcuts(shortcutCatCode: ShortcutCategory) {
  const { data, loading } = useCardQuery<ShortcutApp[]>({
    name: 'quarn',
    url: AppURL.HOME.SHORTCUT_HOME,
    option: { params: { shortcutCatCode } },
  });
  return { apps: data, loading };
}
