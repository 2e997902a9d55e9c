import { Toast } from '@pelloq/ui-kit/toast';
import { useThirdJump } from './useThirdJump';

/** App shortcut on the home tab or the workbench. */
export type AppShortcut = {
  code?: string;
  name: string;
  /** URL of the page to open. Without `ticketFlag` it can also be a navigation command. */
  linkUrl?: string;
  ticketFlag?: boolean | number;
  type?: string;
  /** False if the app isn't available yet. */
  enable?: boolean;
};

export const showUnderConstructionToast = () => Toast.warning('建设中,敬请期待！');

export function useOpenAppShortcut() {
  const { handleAPPJump } = useThirdJump();

  return ({ enable, code = '', ticketFlag, linkUrl, type }: AppShortcut) => {
    if (enable) handleAPPJump({ innerAppKey: code, ticketFlag, jumpUrl: linkUrl, type });
    else showUnderConstructionToast();
  };
}
