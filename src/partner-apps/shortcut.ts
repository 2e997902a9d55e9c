import { Toast } from '@pelloq/ui-kit/toast';
import { useThirdJump } from './useThirdJump';

/** An application that the home tab or the workbench offers. */
export type Shortcut = {
  code?: string;
  name: string;
  /** A page, or a command address for an app without `ticketFlag`. */
  linkUrl?: string;
  ticketFlag?: boolean | number;
  type?: string;
  /** False while the app is still being built. */
  enable?: boolean;
};

export const tellUnderConstruction = () => Toast.warning('建设中,敬请期待！');

export function useOpenShortcut() {
  const { handleAPPJump } = useThirdJump();

  return ({ enable, code = '', ticketFlag, linkUrl, type }: Shortcut) => {
    if (enable) handleAPPJump({ innerAppKey: code, ticketFlag, jumpUrl: linkUrl, type });
    else tellUnderConstruction();
  };
}
