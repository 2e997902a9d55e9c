/*
 * Wraps `PrivacyNavBar` with side areas 65 wide by default and an optional white title.
 */
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet } from 'react-native';
import { PrivacyNavBar, type PrivacyNavBarProps } from './PrivacyNavBar';

export type PrivacyHeaderProps = PrivacyNavBarProps & {
  /** Uses a white title, for dark backgrounds. */
  white?: boolean;
};

export function PrivacyHeader({ white = false, offset = 65, titleStyle, ...props }: PrivacyHeaderProps) {
  // The caller's `titleStyle` comes last, so a color in it wins over the white one.
  return <PrivacyNavBar {...props} offset={offset} titleStyle={[white && styles.whiteTitle, titleStyle]} />;
}

const styles = StyleSheet.create({
  whiteTitle: { color: Palette.Theme.White },
});
