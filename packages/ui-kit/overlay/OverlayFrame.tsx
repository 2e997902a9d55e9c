import { useIsVisible } from '@pelloq/hooks';
import { type ReactNode, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { BackKeyHandler } from './BackKeyHandler';
import { KeyboardSpacer } from './KeyboardSpacer';
import { useFocusTrap } from './useFocusTrap';

export type OverlayFrameProps = {
  /** Style of the view around the content. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** Prevents touches on the screen behind, even if `overlayPointerEvents` allows them. */
  modal?: boolean;
  overlayPointerEvents?: ViewProps['pointerEvents'];
  /** Moves the content above the keyboard. */
  autoKeyboardInsets?: boolean;
  closeOnHardwareBackPress?: boolean;
  /** Whether the overlay is closing. Presses are then ignored, also those on the app behind it. */
  leaving?: boolean;
  /** Called after the back key or a press outside the content. The caller has to hide the overlay. */
  onCloseRequest?: () => void;
};

/** Full-screen layer that contains an overlay. */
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
  useFocusTrap(frame, useIsVisible() && takesPresses);

  return (
    <Animated.View
      ref={frame}
      tabIndex={-1}
      style={[StyleSheet.absoluteFill, { opacity }]}
      pointerEvents={pointerEvents}
    >
      {closeOnHardwareBackPress && !leaving && <BackKeyHandler onPress={onCloseRequest} />}
      {/* In browsers, children with "box-none" receive touches even if the parent has "none". */}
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
