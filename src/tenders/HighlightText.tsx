/*
 * Renders a label with each exact, case-sensitive occurrence of the given words in another colour.
 */
import { Colors } from '@pelloq/look';
import { Text, type TextProps } from '@pelloq/ui-kit/text';
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

type HighlightTextProps = {
  label?: string;
  /** Text to highlight wherever it occurs in the label. */
  lightWords?: string;
  style?: TextProps['style'];
  textProps?: Omit<TextProps, 'style'>;
};

export function HighlightText({ label, lightWords, style, textProps }: HighlightTextProps) {
  if (!label) return null;

  // Splitting removes the matches, and the JSX puts one back before each part except the first:
  // 'abcab' with 'ab' gives '', 'c', '' and draws ab, c, ab. Empty words skip the split, which
  // would cut the label into single characters.
  const [start, ...rest] = lightWords ? label.split(lightWords) : [label];
  return (
    <Text {...textProps} style={style}>
      {start}
      {rest.map((part, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the text parts have no id
        <Fragment key={index}>
          <Text style={styles.marked}>{lightWords}</Text>
          {part}
        </Fragment>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({
  marked: { color: Colors.ErrorColor },
});
