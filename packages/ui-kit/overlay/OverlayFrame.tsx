import { useInSight } from '@pelloq/hooks';
import { type ReactNode, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { useHeldPresses } from '../presses';
import { BackKey } from './BackKey';
import { KeyboardSpacer } from './KeyboardSpacer';
import { useKeyboardLayer } from './useKeyboardLayer';

export type OverlayFrameProps = {
  /** Lays out the content. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** Keeps touches from the screen behind, whatever `overlayPointerEvents` says. */
  modal?: boolean;
  overlayPointerEvents?: ViewProps['pointerEvents'];
  /** Lifts the content above the keyboard. */
  autoKeyboardInsets?: boolean;
  closeOnHardwareBackPress?: boolean;
  /** On its way out: it takes no more presses, nor does the app behind, as they were meant for what closes. */
  leaving?: boolean;
  /** A tap beside the content or the back key; the owner hides the overlay. */
  onCloseRequest?: () => void;
};

/** The layer over the whole window that every overlay view stands in. */
export function OverlayFrame({
  opacity = 1,
  style,
  children,
  modal = false,
  overlayPointerEvents = 'auto',
  autoKeyboardInsets = false,
  closeOnHardwareBackPress = true,
  leaving = false,
  onCloseRequest,
}: OverlayFrameProps & { opacity?: number | Animated.Value }) {
  const pointerEvents = modal ? 'auto' : overlayPointerEvents;
  const frame = useRef<View>(null);
  const takesPresses = pointerEvents === 'auto' && !leaving;
  useKeyboardLayer(frame, useInSight() && takesPresses);
  useHeldPresses(takesPresses);

  return (
    <Animated.View
      ref={frame}
      tabIndex={-1}
      style={[StyleSheet.absoluteFill, { opacity }]}
      pointerEvents={pointerEvents}
    >
      {closeOnHardwareBackPress && !leaving && <BackKey onPress={onCloseRequest} />}
      {/* In a browser "box-none" would give touches back to the content of a layer that takes none. */}
      <View
        collapsable={false}
        style={[styles.content, style]}
        pointerEvents={pointerEvents === 'none' || leaving ? 'none' : 'box-none'}
      >
        {children}
      </View>
      {autoKeyboardInsets && <KeyboardSpacer topInsets={-50} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, backgroundColor: 'transparent' },
});
