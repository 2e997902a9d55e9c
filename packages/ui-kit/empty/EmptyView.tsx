/*
 * Centers a picture, a title and an optional button in the space that its parent gives it. The
 * picture is chosen by `status` unless the caller passes children in its place.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../text';
import { EmptyViewLightTheme } from '../theme/colors/basics';
import { StatusPicture, type StatusPictureName } from './StatusPicture';

export type EmptyViewProps = {
  /**
   * A string is wrapped in a styled `Text`. Other nodes are rendered as they are, so `textColor`
   * and the title's margin don't apply to them.
   */
  title?: ReactNode;
  status?: StatusPictureName;
  /**
   * Its slot is rendered even when it is empty, so the top margin of 12 remains part of the
   * centered content.
   */
  button?: ReactNode;
  /** Replaces the status picture. */
  children?: ReactNode;
  /**
   * Applies to the box around the status picture, 160 by 160 by default, and has no effect on
   * `children`.
   */
  imageStyle?: StyleProp<ViewStyle>;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * `children` replaces the picture unless it is null or undefined. Passing `false` therefore shows
 * neither a picture nor anything in its place.
 */
export function EmptyView({
  title,
  status = 'normal',
  button,
  children,
  imageStyle,
  textColor = EmptyViewLightTheme.textColor,
  style,
}: EmptyViewProps) {
  return (
    <View style={[styles.fill, style]}>
      <View style={styles.content}>
        {children ?? (
          <View style={[styles.picture, imageStyle]}>
            <StatusPicture name={status} />
          </View>
        )}
        {typeof title === 'string' ? <Text style={[styles.title, { color: textColor }]}>{title}</Text> : title}
        <View style={styles.button}>{button}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, justifyContent: 'center' },
  content: { alignItems: 'center', marginHorizontal: 30 },
  picture: { width: 160, height: 160 },
  title: { marginTop: 20, fontSize: 16, textAlign: 'center' },
  button: { marginTop: 12 },
});
