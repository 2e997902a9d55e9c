import { useState } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

/**
 * A browser leaves a text as wide as its longest word, unless told that it may be narrower and break anywhere. And it
 * shortens texts at their end only; the other ways are made of that.
 */
export function PlatformText({ ellipsizeMode, children, style, ...others }: TextProps) {
  const props = { ...others, style: [styles.narrow, style] };
  const isLine = typeof children === 'string';
  if (isLine && ellipsizeMode === 'head') return <TextWithEnd {...props}>{children}</TextWithEnd>;
  if (isLine && ellipsizeMode === 'middle' && children.length >= 2 * tailLength) {
    return <TextWithBothEnds {...props}>{children}</TextWithBothEnds>;
  }
  return <Text {...props}>{children}</Text>;
}

type LineProps = TextProps & { children: string };

/** Runs to the left, and so out of its line on that side. */
const TextWithEnd = ({ children, style, ...props }: LineProps) => (
  <Text {...props} style={[style, styles.leftwards]}>
    <Text style={styles.asWritten}>{children}</Text>
  </Text>
);

/** Characters that stay at the end: those that tell versions of a document apart, and its ending. */
const tailLength = 10;

/** The start is shortened before the tail; where that would leave hardly any of it, the end goes instead. */
function TextWithBothEnds({ children, style, ...props }: LineProps) {
  const [width, setWidth] = useState(Number.POSITIVE_INFINITY);
  const { textAlign, fontSize = 14 } = StyleSheet.flatten(style) ?? {};
  const tail = [...children].slice(-tailLength).join('');
  const hasRoom = widthOf(tail) * fontSize < width * 0.6;

  return (
    <Text
      {...props}
      // The halves would be read with a blank between them.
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

/** About how wide a text is, in multiples of its font size. */
const widthOf = (text: string) => [...text].reduce((sum, sign) => sum + (sign < '\u2e80' ? 0.6 : 1), 0);

const styles = StyleSheet.create({
  narrow: { minWidth: 0, wordWrap: 'anywhere' } as object,
  leftwards: { textAlign: 'left', writingDirection: 'rtl' },
  asWritten: { writingDirection: 'ltr', unicodeBidi: 'isolate' } as object,
  // Letters of another script make a line higher.
  line: { display: 'flex', flexDirection: 'row', alignItems: 'baseline' },
  right: { justifyContent: 'flex-end' } as object,
  start: { flexShrink: 1, minWidth: 0, whiteSpace: 'pre' } as object,
  tail: { flexShrink: 0, whiteSpace: 'pre' } as object,
});
