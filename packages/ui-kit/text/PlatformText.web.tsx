import { useState } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

/**
 * Text with the layout of a phone. By default, browsers don't make a text narrower than its longest word. They also
 * only support an ellipsis at the end, so the other ellipsis modes are emulated.
 */
export function PlatformText({ ellipsizeMode, children, style, ...others }: TextProps) {
  const props = { ...others, style: [styles.narrow, style] };
  const isLine = typeof children === 'string';
  if (isLine && ellipsizeMode === 'head') return <TextWithStartEllipsis {...props}>{children}</TextWithStartEllipsis>;
  if (isLine && ellipsizeMode === 'middle' && children.length >= 2 * tailLength) {
    return <TextWithMiddleEllipsis {...props}>{children}</TextWithMiddleEllipsis>;
  }
  return <Text {...props}>{children}</Text>;
}

type LineProps = TextProps & { children: string };

/** Truncates the start of a text by reversing its writing direction. */
const TextWithStartEllipsis = ({ children, style, ...props }: LineProps) => (
  <Text {...props} style={[style, styles.reversed]}>
    <Text style={styles.originalDirection}>{children}</Text>
  </Text>
);

/**
 * Number of characters that stay visible at the end. They usually include the version and the extension of a file name.
 */
const tailLength = 10;

/**
 * Truncates a text in the middle, by truncating everything before the last characters. If there isn't enough space for
 * that, truncates the end instead.
 */
function TextWithMiddleEllipsis({ children, style, ...props }: LineProps) {
  const [width, setWidth] = useState(Number.POSITIVE_INFINITY);
  const { textAlign, fontSize = 14 } = StyleSheet.flatten(style) ?? {};
  const tail = [...children].slice(-tailLength).join('');
  const hasRoom = estimateWidth(tail) * fontSize < width * 0.6;

  return (
    <Text
      {...props}
      // The text is split into two elements to shorten it in the middle. With a label, screen readers read it as one.
      aria-label={children}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[style, hasRoom && styles.line, hasRoom && textAlign === 'right' && styles.right]}
    >
      {hasRoom ? (
        <>
          <Text numberOfLines={1} style={styles.start}>
            {children.slice(0, -tail.length)}
          </Text>
          <Text style={styles.tail}>{tail}</Text>
        </>
      ) : (
        children
      )}
    </Text>
  );
}

/** Estimates the width of a text, as a multiple of its font size. */
const estimateWidth = (text: string) => [...text].reduce((sum, sign) => sum + (sign < '\u2e80' ? 0.6 : 1), 0);

const styles = StyleSheet.create({
  narrow: { minWidth: 0, wordWrap: 'anywhere' } as object,
  reversed: { textAlign: 'left', writingDirection: 'rtl' },
  originalDirection: { writingDirection: 'ltr', unicodeBidi: 'isolate' } as object,
  // Aligns the two parts of the text even if one is higher because it contains another script.
  line: { display: 'flex', flexDirection: 'row', alignItems: 'baseline' },
  right: { justifyContent: 'flex-end' } as object,
  start: { flexShrink: 1, minWidth: 0, whiteSpace: 'pre' } as object,
  tail: { flexShrink: 0, whiteSpace: 'pre' } as object,
});
