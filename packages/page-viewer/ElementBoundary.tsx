/*
 * Puts a tappable notice in place of children that fail to render; pressing it calls the
 * boundary's retry. With nested boundaries the innermost one around the failure handles it, so its
 * siblings and parents stay on screen.
 */
import { ScreenErrorBoundary } from '@pelloq/error-report/screen-error-boundary';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

/** Error boundary around each element, so that the rest of the page stays usable. */
export const ElementBoundary = ({ children }: { children: ReactNode }) => (
  <ScreenErrorBoundary renderError={retry => <ElementError onRetry={retry} />}>{children}</ScreenErrorBoundary>
);

/**
 * The whole notice is the press target, not just its text.
 */
function ElementError({ onRetry }: { onRetry: () => void }) {
  return (
    <Touchable onPress={onRetry} style={styles.notice}>
      <Text style={styles.text}>此处内容显示失败，点击重试</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', paddingVertical: 12 },
  text: { fontSize: 13, color: Palette.Text.Subordinate },
});
