import { FormItemType } from '@pelloq/low-code-core';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet, View } from 'react-native';
import type { ElementProps, ElementStatus } from '../element';
import { useChecker } from './useChecker';

type FormItemCheckerProps = ElementProps & { value: unknown; status?: ElementStatus };

/** A form item with the message of the rule that its value breaks. */
export function FormItemChecker({ ruler, value, nodeData, status, env, children, style }: FormItemCheckerProps) {
  const needCheck = env?.source === 'viewer';
  const { isPass, tips } = useChecker({
    ruler,
    value,
    formItemType: FormItemType.Input,
    nodeData,
    status,
    needCheck,
  });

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
