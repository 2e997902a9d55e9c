/*
 * Renders a `NavBar2` under the status bar with a hairline below it. The caller's props are spread
 * last, so a passed `leftView` or `titleStyle` replaces the back button or the bold title.
 */
import { NavBar2, type NavBar2Props } from '@pelloq/ui-kit/nav-bar';
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet, View } from 'react-native';
import { HeaderBackButton } from './header';

/** Header for screens that hide the stack's own header. Looks the same. */
export const ScreenHeader = ({ onBackPress, ...props }: Omit<NavBar2Props, 'style'>) => (
  <View style={styles.line}>
    <NavBar2
      underStatusBar
      leftView={<HeaderBackButton onPress={onBackPress} />}
      titleStyle={styles.title}
      {...props}
    />
  </View>
);

const styles = StyleSheet.create({
  line: { zIndex: 1, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Palette.Ribs.Divider },
  title: { fontSize: 17, fontWeight: 'bold' },
});
