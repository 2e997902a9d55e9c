/*
 * Wraps a form field in a full-width frame and puts a message under it while the latest check has
 * failed. `useChecker` decides when to check and keeps the result; this component only renders it.
 */
import type { FormItemType } from '@pelloq/low-code-core';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet, View } from 'react-native';
import type { ElementProps, ElementStatus } from '../element';
import { useChecker } from './useChecker';

type FormItemCheckerProps = ElementProps & {
  value: unknown;
  label?: unknown;
  status?: ElementStatus;
  formItemType: FormItemType;
};

/** Shows the validation error of a form item below it. */
export function FormItemChecker({ env, style, children, ...item }: FormItemCheckerProps) {
  // Checks run only if the source is "viewer". With another source or no `env`, the checker
  // returns early and the initial passing result stays, so no message appears.
  const { isPass, tips } = useChecker({ ...item, needCheck: env?.source === 'viewer' });

  return (
    <View style={[styles.frame, style]}>
      {children}
      {!isPass && (
        <Text role="alert" style={styles.message}>
          {tips}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%' },
  message: { alignSelf: 'flex-end', fontSize: 12, color: Palette.Text.Error, textAlign: 'right' },
});
