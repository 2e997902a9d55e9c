import { type TextProps as PlatformTextProps, StyleSheet } from 'react-native';
import { PlatformText } from './PlatformText';

export type TextProps = PlatformTextProps;

/** Text without system font scaling and extra font padding, so that it has exactly the size of the design. */
export function Text({ style, ...props }: TextProps) {
  return <PlatformText allowFontScaling={false} {...props} style={[style, styles.tight]} />;
}

const styles = StyleSheet.create({
  tight: { includeFontPadding: false },
});
