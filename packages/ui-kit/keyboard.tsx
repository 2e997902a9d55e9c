import { getOS } from '@pelloq/platform/system';
import { type Ref, type RefObject, useEffect, useRef, useState } from 'react';
import { Keyboard, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { measureInWindow } from './measure';
import { ScrollView } from './scroll-view';

/** Keeps the focused input above the keyboard: iOS scrolls by itself, Android does once the view shrinks. */
export function KeyboardAwareScrollView(props: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const frame = useRef<View>(null);
  const paddingBottom = useCoveredHeight(frame);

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
 * How much of a view Android's keyboard covers. `KeyboardAvoidingView` takes the view's place in its parent for that in
 * the window, so that below a header it leaves as much covered as the header is high.
 */
export function useCoveredHeight(frame: RefObject<View | null>) {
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
