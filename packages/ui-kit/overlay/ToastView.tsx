/*
 * Shows a message in a rounded box by reusing `OverlayView` with defaults that suit a toast: a
 * transparent backdrop, no pointer events and no closing by the back button. The full-screen style
 * places the box, and the theme provides its colors and spacing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../text';
import { OverlayView, type OverlayViewProps } from './OverlayView';
import { themes } from './theme';

export type ToastViewProps = Omit<OverlayViewProps, 'children'> & {
  /** A string or number gets the default text style. Anything else is rendered as it is. */
  text?: ReactNode;
  position?: 'top' | 'bottom' | 'center';
};

/**
 * Read once when the module loads. The styles below copy its values, so changing the theme object
 * later has no effect on them.
 */
const theme = themes.default;

/** Small message on top of the screen. It lets touches through. */
export function ToastView({ text, position = 'center', style, ...overlay }: ToastViewProps) {
  // The order matters: props of the caller come after the three defaults and can replace them,
  // while `style` is merged last, so that it can override the padding and the position without
  // losing the rest.
  return (
    <OverlayView
      overlayOpacity={0}
      overlayPointerEvents="none"
      closeOnHardwareBackPress={false}
      {...overlay}
      style={[styles.screen, styles[position], style]}
    >
      <View style={styles.box} role="alert">
        {typeof text === 'string' || typeof text === 'number' ? <ToastText>{text}</ToastText> : text}
      </View>
    </OverlayView>
  );
}

export function ToastText({ children }: { children: string | number }) {
  return <Text style={styles.text}>{children}</Text>;
}

const styles = StyleSheet.create({
  screen: {
    alignItems: 'center',
    paddingLeft: theme.toastScreenPaddingLeft,
    paddingRight: theme.toastScreenPaddingRight,
    paddingTop: theme.toastScreenPaddingTop,
    paddingBottom: theme.toastScreenPaddingBottom,
  },
  top: { justifyContent: 'flex-start' },
  center: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
  box: {
    alignItems: 'center',
    backgroundColor: theme.toastColor,
    borderRadius: theme.toastBorderRadius,
    paddingLeft: theme.toastPaddingLeft,
    paddingRight: theme.toastPaddingRight,
    paddingTop: theme.toastPaddingTop,
    paddingBottom: theme.toastPaddingBottom,
  },
  text: { color: theme.toastTextColor, fontSize: theme.toastFontSize, lineHeight: 22, textAlign: 'center' },
});
