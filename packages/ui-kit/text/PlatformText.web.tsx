import { StyleSheet, Text, type TextProps } from 'react-native';

/** Characters that stay at the end: those that tell versions of a document apart, and its ending. */
const tailLength = 10;

/** A browser shortens texts at their end only. For the middle, the start of the text is shortened before its tail. */
export function PlatformText({ ellipsizeMode, children, ...props }: TextProps) {
  if (ellipsizeMode !== 'middle' || typeof children !== 'string' || children.length < 2 * tailLength) {
    return <Text {...props}>{children}</Text>;
  }

  const isRight = StyleSheet.flatten(props.style)?.textAlign === 'right';
  return (
    <Text {...props} style={[props.style, styles.line, isRight && styles.right]}>
      <Text numberOfLines={1} style={styles.start}>
        {children.slice(0, -tailLength)}
      </Text>
      <Text style={styles.tail}>{children.slice(-tailLength)}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { display: 'flex', flexDirection: 'row' },
  right: { justifyContent: 'flex-end' } as object,
  start: { flexShrink: 1, minWidth: 0, whiteSpace: 'pre' } as object,
  tail: { flexShrink: 0, whiteSpace: 'pre' } as object,
});
