/*
 * Offers two small buttons for empty or failed screens, one solid and one with a border. Both take
 * their colors from the theme and their fallback label from the locale, and hand the press on to
 * the caller. They differ in their theme entry and in the border.
 */
import { StyleSheet } from 'react-native';
import { Button } from '../button';
import { useLocaleConsumer } from '../locale/context';
import { emptyBorderLightTheme, emptySolidLightTheme } from '../theme/colors/basics';
import { useComponentColorsWithDefaults } from '../theme/useComponentColorsWithDefaults';

export type EmptyButtonProps = {
  /** Label of the button. Defaults to the localized "Try again". */
  description?: string;
  /**
   * Called without arguments: the wrapper around it drops the press event, so a function with
   * optional parameters can be passed directly.
   */
  onPress?: () => void;
};

/**
 * The label falls back with `||`, so an empty `description` also shows the localized text instead
 * of a blank button.
 */
export function EmptySolidButton({ description, onPress }: EmptyButtonProps) {
  const { backgroundColor, textColor } = useComponentColorsWithDefaults('EmptySolidButton', emptySolidLightTheme);
  const { retry } = useLocaleConsumer('Empty').componentLocal;

  return (
    <Button
      onPress={() => onPress?.()}
      style={[styles.button, { backgroundColor }]}
      textStyle={[styles.label, { color: textColor }]}
    >
      {description || retry}
    </Button>
  );
}

/**
 * Takes its border color from the theme, while the border width comes from the style sheet. The
 * label falls back as in the solid button.
 */
export function EmptyBorderButton({ description, onPress }: EmptyButtonProps) {
  const { backgroundColor, borderColor, textColor } = useComponentColorsWithDefaults(
    'EmptyBorderButton',
    emptyBorderLightTheme,
  );
  const { retry } = useLocaleConsumer('Empty').componentLocal;

  return (
    <Button
      onPress={() => onPress?.()}
      style={[styles.button, styles.bordered, { backgroundColor, borderColor }]}
      textStyle={[styles.label, { color: textColor }]}
    >
      {description || retry}
    </Button>
  );
}

/**
 * The radius of 20 is more than half the height of 30, so the short sides become half circles.
 */
const styles = StyleSheet.create({
  button: { width: 120, height: 30, borderRadius: 20 },
  bordered: { borderWidth: StyleSheet.hairlineWidth },
  label: { fontSize: 14 },
});
