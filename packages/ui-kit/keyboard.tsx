import { getOS } from '@pelloq/platform/system';
import type { Ref } from 'react';
import { KeyboardAvoidingView, ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { keyboardOnDrag } from './text-input/field';

/** Keeps the focused input above the keyboard: iOS scrolls by itself, Android does once the view shrinks. */
export function KeyboardAwareScrollView(props: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  return (
    <KeyboardAvoidingView behavior="padding" enabled={getOS() === 'android'} style={styles.fill}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={keyboardOnDrag}
        showsVerticalScrollIndicator={false}
        {...props}
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
