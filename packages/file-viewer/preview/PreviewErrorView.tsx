/*
 * Shows a network error with a retry button, and leaves the actual reloading to the parent through
 * `onRetry`.
 */
import { Colors } from '@pelloq/look';
import { Button } from '@pelloq/ui-kit/button';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet } from 'react-native';

export function PreviewErrorView({ onRetry }: { onRetry: () => void }) {
  return (
    <EmptyView
      title="出错啦"
      status="network"
      button={
        <Button round="both" style={styles.button} textStyle={styles.label} onPress={onRetry}>
          戳这重试
        </Button>
      }
    />
  );
}

/**
 * The label is white because the button is filled with the theme's primary colour.
 */
const styles = StyleSheet.create({
  button: { height: 30, paddingHorizontal: 16, backgroundColor: Palette.Theme.Primary },
  label: { fontSize: 12, color: Colors.White },
});
