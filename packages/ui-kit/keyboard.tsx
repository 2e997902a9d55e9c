import { getOS } from '@pelloq/platform/system';
import { type Ref, type RefObject, useEffect, useRef, useState } from 'react';
import { Keyboard, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { measureInWindow } from './measure';
import { ScrollView } from './scroll-view';

/**
 * Scroll view that keeps the focused input above the keyboard. iOS scrolls to the input by itself. Android only does so
 * after the view has become shorter, so the part behind the keyboard is replaced by padding.
 */
export function KeyboardAwareScrollView(props: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const frame = useRef<View>(null);
  const paddingBottom = useAndroidKeyboardOverlap(frame);

  return (
    <View ref={frame} style={[styles.fill, { paddingBottom }]}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        alwaysBounceVertical={false}
        showsVerticalScrollIndicator={false}
        {...props}
      />
    </View>
  );
}

/**
 * Returns how much of a view Android's keyboard covers. Replaces `KeyboardAvoidingView`, which doesn't work below a
 * header: it uses the view's position in its parent instead of on the screen.
 */
export function useAndroidKeyboardOverlap(frame: RefObject<View | null>) {
  const [covered, setCovered] = useState(0);

  useEffect(() => {
    if (getOS() !== 'android') return;
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
      if (!frame.current) return;
      measureInWindow(frame.current, (_x, y, _width, height) =>
        setCovered(Math.max(0, y + height - endCoordinates.screenY)),
      );
    });
    const hidden = Keyboard.addListener('keyboardDidHide', () => setCovered(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [frame]);

  return covered;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
