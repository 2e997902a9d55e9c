import { NavBar2 } from '@pelloq/ui-kit/nav-bar';
import { Palette } from '@pelloq/ui-kit/theme';

type AuthNavBarProps = { title: string; onBackPress: () => void };

/** For the screens whose way back isn't the stack's own. */
export const AuthNavBar = (props: AuthNavBarProps) => (
  <NavBar2 {...props} underStatusBar titleStyle={{ fontSize: 17, fontWeight: 'bold', color: Palette.Text.Primary }} />
);
