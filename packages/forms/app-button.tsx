import { useApplicationContext } from '@pelloq/application';
import { Colors } from '@pelloq/look/colors';
import { BaseButton, type BaseButtonProps } from '@pelloq/ui-kit/button';
import { StyleSheet } from 'react-native';

/**
 * Default button of the app: filled with the primary color, or outlined with `plain`. Several buttons in a row share
 * the width equally.
 */
export function AppButton({ themeColor, style, textStyle, ...props }: BaseButtonProps) {
  const { primaryColor } = useApplicationContext();
  const color = themeColor ?? primaryColor;
  return (
    <BaseButton
      type="primary"
      feedback
      themeColor={color}
      disableBgColor={Colors.DisabledColor}
      loadingColor={props.plain ? color : undefined}
      {...props}
      style={[styles.button, style]}
      textStyle={[styles.text, props.disable && styles.disabled, textStyle]}
    />
  );
}

const styles = StyleSheet.create({
  button: { flexShrink: 1, width: '100%', height: 40, margin: 0 },
  text: { fontSize: 15 },
  disabled: { color: Colors.PlaceholderTextColor },
});
