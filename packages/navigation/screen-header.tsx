import { NavBar2, type NavBar2Props } from '@pelloq/ui-kit/nav-bar';
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet } from 'react-native';
import { HeaderBackButton } from './header';

/** Looks like the stack's own header, for screens that hide that one. */
export const ScreenHeader = ({ onBackPress, style, ...props }: NavBar2Props) => (
  <NavBar2
    underStatusBar
    leftView={<HeaderBackButton onPress={onBackPress} />}
    titleStyle={styles.title}
    {...props}
    style={[styles.bar, style]}
  />
);

const styles = StyleSheet.create({
  bar: { zIndex: 1, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Palette.Ribs.Divider },
  title: { fontSize: 17, fontWeight: 'bold' },
});
