import { AppButton } from '@pelloq/business/app-button';
import { BottomBar } from '@pelloq/business/bottom-bar';
import { Palette } from '@pelloq/ui-kit/theme';

type AuthBottomButtonProps = { title: string; loading?: boolean; onPress: () => void };

/** Leads on from a verification's screen. */
export const AuthBottomButton = ({ title, ...button }: AuthBottomButtonProps) => (
  <BottomBar>
    <AppButton {...button} text={title} themeColor={Palette.Theme.Primary} />
  </BottomBar>
);
