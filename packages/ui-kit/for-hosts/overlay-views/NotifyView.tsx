/*
 * Shows a colored band in a modal window while `visible` is true, and nothing otherwise.
 * `position` selects a layout style by its name, and `status` selects the background unless
 * `color` is given. The component has no state, so the caller decides when the band disappears.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalWindow } from '../../modal';
import { themes } from '../../overlay/theme';
import { Text } from '../../text';

export type NotifyViewProps = {
  visible?: boolean;
  /**
   * Called when the back key is pressed. The band stays until the caller sets `visible` to false.
   */
  onRequestClose?: () => void;
  /** A string or number gets the default text style. Anything else is rendered as it is. */
  text?: ReactNode;
  status?: 'primary' | 'success' | 'warning' | 'danger';
  /** Overrides the color of `status`. */
  color?: string;
  /**
   * Each value is also the name of a style below, so a new position needs a style with the same
   * name.
   */
  position?: 'top' | 'bottom' | 'center';
};

/**
 * Read when the module loads, and the styles below copy their values from it at that time.
 */
const theme = themes.default;
const statusColors = {
  primary: theme.notifyPrimaryColor,
  success: theme.notifySuccessColor,
  warning: theme.notifyWarningColor,
  danger: theme.notifyDangerColor,
};

/** Colored notification on top of the screen. It doesn't close by itself. */
export function NotifyView({
  visible = false,
  onRequestClose,
  text,
  status = 'primary',
  color,
  position = 'center',
}: NotifyViewProps) {
  if (!visible) return null;

  // Decides both the look and the label: the number 0 counts as text and is shown. Other content
  // gives the window no label, as there is no plain string to use.
  const isText = typeof text === 'string' || typeof text === 'number';
  return (
    <ModalWindow aria-label={isText ? String(text) : undefined} animationType="fade" onBackPress={onRequestClose}>
      <View style={[styles.screen, styles[position]]}>
        <View role="alert" style={[styles.band, { backgroundColor: color || statusColors[status] }]}>
          {isText ? <Text style={styles.text}>{text}</Text> : text}
        </View>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  band: {
    flexDirection: 'row',
    justifyContent: 'center',
    marginTop: theme.notifyScreenPaddingTop,
    paddingLeft: theme.notifyPaddingLeft,
    paddingRight: theme.notifyPaddingRight,
    paddingTop: theme.notifyPaddingTop,
    paddingBottom: theme.notifyPaddingBottom,
  },
  top: { justifyContent: 'flex-start' },
  center: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
  text: { color: theme.notifyTextColor, fontSize: theme.notifyFontSize, textAlign: 'center' },
});
