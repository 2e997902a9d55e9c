/*
 * Draws a sheet over the whole screen with a title, a close button, an optional action button and
 * the given children below. The parent owns the visibility: the close button and the back key both
 * call `onRequestClose`, and the sheet closes when `isVisible` becomes false. `onClosed` follows
 * once that is done.
 */
import { Colors } from '@pelloq/look';
import { Icon } from '@pelloq/ui-kit/icon';
import { SheetWindow } from '@pelloq/ui-kit/modal';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type PreviewWindowProps = {
  /**
   * The default applies only to undefined. An empty string would leave the header without a title.
   */
  title?: string;
  isVisible: boolean;
  /**
   * Has to set `isVisible` to false, because nothing in here hides the sheet.
   */
  onRequestClose: () => void;
  /** Called after the closing animation. */
  onClosed?: () => void;
  /** Button to the right of the title. */
  action?: { title: string; onPress: () => void };
  /**
   * Applied to the window after the inset padding, so it can override that padding.
   * `containerStyle` applies to the view inside it.
   */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Laid out in a column below the header, so a child with `flex: 1` fills the remaining height.
   */
  children: ReactNode;
};

/** Full-screen modal with a header for previewing a file. */
export function FullScreenPreview({
  title = '文件预览',
  isVisible,
  onRequestClose,
  onClosed,
  action,
  style,
  containerStyle,
  children,
}: PreviewWindowProps) {
  // Used as padding rather than margin, so the white background also covers the area behind the
  // system bars.
  const { top, bottom } = useSafeAreaInsets();

  return (
    <SheetWindow
      aria-label={title}
      visible={isVisible}
      openTime={500}
      closeTime={300}
      closeListener={onClosed}
      onBackPress={onRequestClose}
      style={[styles.window, { paddingTop: top, paddingBottom: bottom }, style]}
    >
      <View style={[styles.container, containerStyle]}>
        <View style={styles.header}>
          <Text style={styles.title} numberOfLines={1}>
            {title}
          </Text>
          <Touchable aria-label="关闭" style={[styles.button, styles.close]} onPress={onRequestClose}>
            <Icon name="icnavigation_close" size={22} color={Colors.PrimaryFontColor} />
          </Touchable>
          {action && (
            <Touchable style={[styles.button, styles.action]} onPress={action.onPress}>
              <Text style={styles.actionTitle}>{action.title}</Text>
            </Touchable>
          )}
        </View>
        {children}
      </View>
    </SheetWindow>
  );
}

/**
 * The header's padding of 62 equals the width of the close button, 20 + 22 + 20, so the title
 * never runs under it. `action` comes after `button` in the style array, so its padding of 15
 * replaces the 20.
 */
const styles = StyleSheet.create({
  window: { top: 0, backgroundColor: Colors.White },
  container: { flex: 1 },
  header: { height: 50, paddingHorizontal: 62, justifyContent: 'center' },
  title: { fontSize: 16, fontWeight: 'bold', color: Colors.PrimaryFontColor, textAlign: 'center' },
  button: { position: 'absolute', top: 0, bottom: 0, paddingHorizontal: 20, justifyContent: 'center' },
  close: { left: 0 },
  action: { right: 0, paddingHorizontal: 15 },
  actionTitle: { fontSize: 16, color: Colors.PrimaryFontColor },
});
