import { StyleSheet, Text, type TextProps } from 'react-native';

/** Characters that stay at the end: those that tell versions of a document apart, and its ending. */
const tailLength = 10;

/**
 * Beside others a browser leaves a text as wide as its longest word, unless told that it may be narrower. And it shortens
 * texts at their end only: for the middle, the start of the text is shortened before its tail.
 */
export function PlatformText({ ellipsizeMode, children, style, ...props }: TextProps) {
  if (ellipsizeMode !== 'middle' || typeof children !== 'string' || children.length < 2 * tailLength) {
    return (
      <Text {...props} style={[styles.narrow, style]}>
        {children}
      </Text>
    );
  }

  const isRight = StyleSheet.flatten(style)?.textAlign === 'right';
  return (
    <Text {...props} style={[styles.narrow, style, styles.line, isRight && styles.right]}>
      <Text numberOfLines={1} style={[styles.narrow, styles.start]}>
        {children.slice(0, -tailLength)}
      </Text>
      <Text style={styles.tail}>{children.slice(-tailLength)}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  narrow: { minWidth: 0 },
  line: { display: 'flex', flexDirection: 'row' },
  right: { justifyContent: 'flex-end' } as object,
  start: { flexShrink: 1, whiteSpace: 'pre' } as object,
  tail: { flexShrink: 0, whiteSpace: 'pre' } as object,
});
