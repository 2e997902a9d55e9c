/*
 * Draws a header within the normal layout, with the title centered in the bar and a second layer
 * above it for the back button and the right side. Texts come from the props first and then from
 * the locale. A custom view counts only if it is a React element, so `condition && <View />` falls
 * back to the default content when the condition is false.
 */
import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon, type IconProps } from '../icon';
import { useLocaleConsumer } from '../locale';
import { Text } from '../text';
import { Palette, useComponentColors } from '../theme';
import { Touchable } from '../touchable';
import { HEADER_HEIGHT } from './headerHeight';
import { useStatusBarHeight } from './useStatusBarHeight';

export type NavBar2Props = {
  title?: string;
  /** Replaces the title. */
  centerView?: ReactNode;
  /** Replaces the back button. */
  leftView?: ReactNode;
  /**
   * Replaces the right text. A defined value that isn't an element, such as false, keeps the text
   * but reduces its right margin from 16 to 10.
   */
  rightView?: ReactNode;
  onBackPress?: () => void;
  leftIconName?: IconProps['name'];
  leftIconSize?: number;
  /** Color of the texts and the icon. */
  primaryColor?: string;
  /** Whether the header extends behind the status bar. */
  underStatusBar?: boolean;
  /** Whether to dim the back button while it is pressed. */
  clickable?: boolean;
  /** Whether to show `leftText` and `rightText`. */
  showText?: boolean;
  /**
   * An empty string hides the text, while undefined takes the locale's. The button's accessible
   * label comes from the locale in either case.
   */
  leftText?: string;
  rightText?: string;
  /**
   * Applied last, so it can override even the computed height and padding.
   */
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

/** Header for screens that hide the default header of the navigation stack. */
export function NavBar2({
  title,
  centerView,
  leftView,
  rightView,
  onBackPress,
  leftIconName = 'icnavigation_back',
  leftIconSize = 22,
  primaryColor: ownColor,
  underStatusBar = false,
  clickable = false,
  showText = false,
  leftText: ownLeftText,
  rightText: ownRightText,
  style,
  titleStyle,
}: NavBar2Props) {
  const { primaryColor: color } = useComponentColors('NavBar', { primaryColor: ownColor });
  const { componentLocal } = useLocaleConsumer('NavBar');
  // False without `showText`. `??` lets an empty string through, and the truthiness check below
  // then renders nothing for it.
  const leftText = showText && (ownLeftText ?? componentLocal.leftText);
  const rightText = showText && (ownRightText ?? componentLocal.rightText);
  const statusBarHeight = useStatusBarHeight();
  // With an inset of 24 and a header of 48, the bar is 72 high behind the status bar and 48
  // otherwise. `ends` needs the offset as its `top` too, because the bar's padding doesn't move an
  // absolutely positioned child.
  const offset = underStatusBar ? statusBarHeight : 0;

  return (
    <View style={[styles.bar, { height: HEADER_HEIGHT + offset, paddingTop: offset }, style]}>
      {isValidElement(centerView) ? (
        centerView
      ) : (
        <Text numberOfLines={1} style={[styles.title, { color }, titleStyle]}>
          {title ?? componentLocal.title}
        </Text>
      )}
      <View style={[styles.ends, { top: offset }]}>
        {isValidElement(leftView) ? (
          leftView
        ) : (
          <Touchable
            hitSlop={{ right: 12 }}
            aria-label={componentLocal.leftText}
            onPress={onBackPress}
            style={styles.back}
            pressedStyle={clickable && styles.pressed}
          >
            <View style={styles.icon}>
              <Icon name={leftIconName} size={leftIconSize} color={color} />
            </View>
            {leftText ? <Text style={[styles.leftText, { color }]}>{leftText}</Text> : null}
          </Touchable>
        )}
        {isValidElement(rightView) ? (
          <View style={styles.right}>{rightView}</View>
        ) : rightText ? (
          <Text style={[styles.rightText, rightView !== undefined && styles.closer, { color }]}>{rightText}</Text>
        ) : null}
      </View>
    </View>
  );
}

/**
 * `ends` lies over the title, so it needs `box-none` to let touches between its children reach a
 * `centerView` underneath. `maxWidth` limits a long title to the middle half, 180 of 360.
 */
const styles = StyleSheet.create({
  bar: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', backgroundColor: Palette.Theme.White },
  title: { maxWidth: '50%', fontSize: 18 },
  ends: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  back: { height: '100%', flexDirection: 'row', alignItems: 'center', paddingLeft: 16 },
  pressed: { opacity: 0.5 },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  leftText: { marginLeft: 5 },
  right: { height: '100%', flexDirection: 'row', alignItems: 'center' },
  rightText: { marginRight: 16 },
  closer: { marginRight: 10 },
});
