/*
 * Places a button in the primary theme color inside a bottom action bar, passing `title` on as
 * `text` and the other props unchanged.
 */
import { AppButton } from '@pelloq/forms/app-button';
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import { Palette } from '@pelloq/ui-kit/theme';

type AuthBottomButtonProps = { title: string; loading?: boolean; onPress: () => void };

/** Main button at the bottom of a verification screen. */
export const AuthBottomButton = ({ title, ...button }: AuthBottomButtonProps) => (
  <BottomActionBar>
    <AppButton {...button} text={title} themeColor={Palette.Theme.Primary} />
  </BottomActionBar>
);
