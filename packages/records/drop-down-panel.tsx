import { useNativeDriver } from '@pelloq/platform/system';
import { BackKeyHandler, useDismissKeyboardOnOpen } from '@pelloq/ui-kit/overlay';
import { markLastButtonAsCovered } from '@pelloq/ui-kit/presses';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

export type DropDownPanelProps = {
  isVisible: boolean;
  /** Renders the content, which should call `hide` when the user selects something. */
  render: () => ReactNode;
  /** Called after a press outside the content, or on the back key. */
  hide: () => void;
  /** Whether a press outside the content closes the panel. */
  closesOutside?: boolean;
};

/** Panel that slides down over its parent and dims the area below. */
export function DropDownPanel({ isVisible, ...panel }: DropDownPanelProps) {
  return isVisible && <SlidingPanel {...panel} />;
}

function SlidingPanel({ render, hide, closesOutside = true }: Omit<DropDownPanelProps, 'isVisible'>) {
  const { height } = useWindowDimensions();
  const [progress] = useState(() => new Animated.Value(0));
  const offset = progress.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] });

  useEffect(() => {
    const slide = Animated.timing(progress, { toValue: 1, duration: 300, useNativeDriver });
    slide.start();
    return () => slide.stop();
  }, [progress]);

  useDismissKeyboardOnOpen();
  useLayoutEffect(markLastButtonAsCovered, []);

  return (
    <View style={[styles.frame, { height }]}>
      <BackKeyHandler onPress={hide} />
      <Animated.View style={[styles.layer, { transform: [{ translateY: offset }] }]}>
        {render()}
        <Touchable
          accessible={false}
          pressedStyle={null}
          onPress={closesOutside ? hide : undefined}
          style={styles.outside}
          testID="drop-down-outside"
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: 1, overflow: 'hidden' },
  layer: { flex: 1, backgroundColor: 'rgba(0,0,0,.4)' },
  outside: { flex: 1, cursor: 'auto' },
});
