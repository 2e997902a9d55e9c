/*
 * Shows a load failure as a title, an optional description and a button that hands control back
 * through `onRetry`. It keeps no state of its own, so the message stays until the caller stops
 * rendering it, and retrying is entirely the caller's task.
 */
import { EmptySolidButton, EmptyView } from '@pelloq/ui-kit/empty';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet } from 'react-native';

export type WebViewErrorProps = {
  /** The system's error message, which users can pass on to support. */
  description?: string;
  onRetry: () => void;
};

export function WebViewError({ description, onRetry }: WebViewErrorProps) {
  return (
    <EmptyView
      status="network"
      title={
        <>
          <Text style={styles.title}>网页加载失败</Text>
          {description ? <Text style={styles.description}>{description}</Text> : null}
        </>
      }
      button={<EmptySolidButton onPress={onRetry} />}
    />
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 20, fontSize: 16, color: Palette.Text.Normal },
  description: { marginTop: 6, fontSize: 12, color: Palette.Text.Subordinate, textAlign: 'center' },
});
