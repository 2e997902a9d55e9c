/*
 * Draws a header as three equal columns for the back button, the title and the right view. The bar
 * is positioned absolutely and takes no space in the layout, so a screen has to keep its content
 * clear of the header's height plus the status bar. Unlike in `NavBar2`, a missing title isn't
 * replaced by a default text.
 */
import { type ComponentType, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Icon } from '../icon';
import { Text } from '../text';
import { Palette } from '../theme';
import { Touchable } from '../touchable';
import { HEADER_HEIGHT } from './headerHeight';
import type { NavBar2Props } from './NavBar2';
import { useStatusBarHeight } from './useStatusBarHeight';

export type NavBarProps = Pick<
  NavBar2Props,
  'title' | 'centerView' | 'rightView' | 'onBackPress' | 'leftIconName' | 'style' | 'titleStyle'
> & {
  /** Replaces the back button. null leaves the space empty. */
  leftView?: ReactNode;
  /** Whether the header overlays the screen's content. */
  translucent?: boolean;
  /** Component used as the container instead of a plain `View`. */
  containerView?: ComponentType<ViewProps>;
  /**
   * Spread before the bar's own props, so a `style` or `children` given here has no effect.
   */
  containerProps?: ViewProps;
};

/** Header at the top of a screen, with fixed colors. */
export function NavBar({
  title,
  centerView,
  leftView,
  rightView,
  onBackPress,
  leftIconName = 'icnavigation_back',
  translucent = false,
  containerView: Container = View,
  containerProps,
  style,
  titleStyle,
}: NavBarProps) {
  // With an inset of 47 and a header of 44, the bar is 91 high, and its top padding leaves 44 for
  // the columns.
  const offset = useStatusBarHeight();

  // `leftView` is compared with undefined, so null empties the column, but `centerView` counts
  // only if it is an element: a string there still shows `title`. A back press calls `onBackPress`
  // in the next frame.
  return (
    <Container
      {...containerProps}
      style={[
        styles.bar,
        { height: HEADER_HEIGHT + offset, paddingTop: offset },
        translucent && styles.translucent,
        style,
      ]}
    >
      <View style={styles.part}>
        {leftView === undefined ? (
          <Touchable aria-label="返回" onPress={() => requestAnimationFrame(() => onBackPress?.())} style={styles.back}>
            <View style={styles.icon}>
              <Icon name={leftIconName} size={17} color={Palette.Text.Primary} />
            </View>
          </Touchable>
        ) : (
          leftView
        )}
      </View>
      <View style={[styles.part, styles.center]}>
        {isValidElement(centerView) ? (
          centerView
        ) : (
          <Text numberOfLines={1} style={[styles.title, titleStyle]}>
            {title}
          </Text>
        )}
      </View>
      <View style={[styles.part, styles.right]}>{rightView}</View>
    </Container>
  );
}

/**
 * `flex: 1` gives each part a third of the width whatever it holds, so a wide right view doesn't
 * push the title off center.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: Palette.Theme.White,
  },
  translucent: { zIndex: 9 },
  part: { flex: 1 },
  center: { alignItems: 'center' },
  right: { alignItems: 'flex-end' },
  back: { alignSelf: 'flex-start', padding: 15, paddingRight: 10 },
  icon: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 18, color: Palette.Text.Primary },
});
