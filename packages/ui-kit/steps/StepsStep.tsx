import { isValidElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../text';
import { Palette } from '../theme';

export type StepsDirection = 'horizontal' | 'vertical';

/** The current step may have a custom status, which is styled like "process". */
export type StepsStatus = 'wait' | 'process' | 'finish' | (string & {});

export type StepsStepProps = {
  /** A string gets the colors of the status. An element is rendered as it is. */
  title?: ReactNode;
  description?: ReactNode;
  /** Replaces the default icon. */
  icon?: ReactElement;
  primaryColor?: string;
  /** Set by the surrounding `Steps`. */
  status?: StepsStatus;
  /** Set by the surrounding `Steps`. */
  dir?: StepsDirection;
  style?: StyleProp<ViewStyle>;
};

/** Title and description of one step. */
export function StepsStep({
  title,
  description,
  primaryColor = Palette.Theme.Primary,
  status = 'wait',
  dir = 'horizontal',
  style,
}: StepsStepProps) {
  const isHorizontal = dir === 'horizontal';
  const isWaiting = status === 'wait';
  const textStyle = [styles.text, isHorizontal && styles.centredText, isWaiting && styles.waiting];

  return (
    <View style={[isHorizontal && styles.centred, style]}>
      {renderText(title, [{ color: primaryColor }, textStyle, isHorizontal && styles.belowIcon])}
      {renderText(description, [styles.description, textStyle])}
    </View>
  );
}

function renderText(content: ReactNode, style: StyleProp<TextStyle>) {
  if (typeof content === 'string') return <Text style={style}>{content}</Text>;
  return isValidElement(content) ? content : null;
}

const styles = StyleSheet.create({
  text: { fontSize: 14, lineHeight: 20 },
  centred: { alignItems: 'center', paddingHorizontal: 4 },
  centredText: { textAlign: 'center' },
  waiting: { color: Palette.Text.Subordinate },
  belowIcon: { marginTop: 12 },
  description: { marginTop: 8, color: Palette.Text.Normal },
});
