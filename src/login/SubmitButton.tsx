/*
 * Wraps AppButton in a row with a fixed height, corner radius and text style, and passes the
 * caller's text, state and press handler through.
 */
import { AppButton } from '@pelloq/forms/app-button';
import type { BaseButtonProps } from '@pelloq/ui-kit/button';
import { StyleSheet, View } from 'react-native';

/**
 * Leaves out the style props, so that the button looks the same wherever it is used.
 */
type SubmitButtonProps = Pick<BaseButtonProps, 'text' | 'disable' | 'loading' | 'onPress'>;

/** Submit button of the login form and the registration form. */
export const SubmitButton = (button: SubmitButtonProps) => (
  <View style={styles.row}>
    <AppButton {...button} style={styles.button} textStyle={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 16 },
  button: { height: 50, borderRadius: 12 },
  text: { fontSize: 17, fontWeight: '500' },
});
