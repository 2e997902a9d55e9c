import { type TextProps as PlatformTextProps, StyleSheet } from 'react-native';
import { PlatformText } from './PlatformText';

export type TextProps = PlatformTextProps;

/** Text at the size the design gives it: no system font scaling, no extra font padding. */
export function Text({ style, ...props }: TextProps) {
  return <PlatformText allowFontScaling={false} {...props} style={[style, styles.tight]} />;
}

const styles = StyleSheet.create({
  tight: { includeFontPadding: false },
});
