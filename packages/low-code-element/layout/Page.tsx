import { contentSizeStyle } from '@pelloq/ui-kit/content-size-style';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { ElementProps } from '../element';

export function Page({ style, children }: ElementProps) {
  return (
    <SafeAreaProvider style={styles.provider}>
      <View style={[styles.page, style]}>{children}</View>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  // Makes the page as high as its content, since the screen that contains the page provides the scrolling.
  provider: contentSizeStyle,
  page: { width: '100%' },
});
