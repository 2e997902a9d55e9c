/*
 * Renders a button whose look is computed on each render from the style props, the theme color,
 * the window width and the pressed state. The caller's `onPress` is wrapped by an optional
 * throttle or debounce, and the result by the accidental press filter, before it is handed to the
 * pressable. Icon, label and loading indicator are laid out in a row, with the icon on either
 * side. While loading, the button is disabled just as with `disable`.
 */
import {
  type DebounceOption,
  debounce,
  type RateLimited,
  type ThrottleOption,
  throttle,
  useStableCallback,
} from '@pelloq/hooks';
import { isValidElement, type ReactElement, useEffect, useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  ActivityIndicator as PlatformIndicator,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { ActivityIndicator } from '../loading';
import { useAccidentalPressFilter } from '../presses';
import { Text, type TextProps } from '../text';
import { ButtonLightTheme } from '../theme/colors/basics';
import { Palette } from '../theme/palette';
import { useComponentColorsWithDefaults } from '../theme/useComponentColorsWithDefaults';
import { type ButtonStyleProps, getButtonStylesFromProps } from './getButtonStylesFromProps';
import { IconPosition } from './IconPosition';

export type BaseButtonProps = Omit<PressableProps, 'style' | 'children' | 'onPress' | 'disabled'> &
  ButtonStyleProps & {
    text?: string;
    textStyle?: StyleProp<TextStyle>;
    textProps?: TextProps;
    style?: StyleProp<ViewStyle>;
    /** Overrides the theme color of buttons with type "primary". */
    themeColor?: string;
    icon?: ReactElement | ImageSourcePropType;
    iconPosition?: IconPosition;
    iconStyle?: StyleProp<ViewStyle>;
    /** Replaces the label and the loading indicator. */
    children?: ReactElement;
    loading?: boolean;
    loadingType?: 'circular' | 'spinner';
    loadingColor?: string;
    loadingSize?: number;
    onPress?: () => void;
    /** Throttling takes precedence if both `throttleTime` and `debounceTime` are set. */
    throttleTime?: number;
    throttleOption?: ThrottleOption;
    debounceTime?: number;
    debounceOption?: DebounceOption;
  };

export function BaseButton({
  text,
  textStyle,
  textProps,
  style,
  themeColor,
  icon,
  iconPosition = IconPosition.LEFT,
  iconStyle,
  children,
  loading = false,
  loadingType = 'circular',
  loadingColor = Palette.Text.White,
  loadingSize = 20,
  onPress,
  throttleTime,
  throttleOption,
  debounceTime,
  debounceOption,
  type,
  size,
  plain,
  disable,
  shape,
  feedback,
  enableBgColor,
  disableBgColor,
  enableTextColor,
  disableTextColor,
  ...props
}: BaseButtonProps) {
  // Feeds the pressed colors in `getButtonStylesFromProps`; it stays false unless `feedback` is
  // set.
  const [pressed, setPressed] = useState(false);
  const { width: windowWidth } = useWindowDimensions();
  const colors = useComponentColorsWithDefaults('Button', ButtonLightTheme, { themeColor });
  const limitedPress = useLimitedPress(onPress, { throttleTime, throttleOption, debounceTime, debounceOption });
  const press = useAccidentalPressFilter(limitedPress, props['aria-label']);

  const look = getButtonStylesFromProps(
    {
      type,
      size,
      plain,
      disable,
      shape,
      feedback,
      enableBgColor,
      disableBgColor,
      enableTextColor,
      disableTextColor,
    },
    { themeColor: colors.themeColor, windowWidth, pressed },
  );
  // Both indicators take the same color, size and style props, so the markup below needs no second
  // case.
  const Indicator = loadingType === 'spinner' ? PlatformIndicator : ActivityIndicator;

  function feelPress(isPressed: boolean, event: GestureResponderEvent) {
    // Without `feedback` the look does not depend on `pressed`, so skipping the update saves a
    // render on each press.
    if (feedback) setPressed(isPressed);
    // The button sets its own press-in and press-out handlers after spreading `props`, which
    // replaces the caller's. They have to be called from here or they would be lost.
    (isPressed ? props.onPressIn : props.onPressOut)?.(event);
  }

  // Built outside the label row, so the icon stays visible when `children` replace the label.
  const iconElement = icon ? <ButtonIcon icon={icon} position={iconPosition} style={iconStyle} /> : null;

  return (
    <Pressable
      role="button"
      aria-busy={loading}
      {...props}
      disabled={disable || loading}
      style={[look.container, style]}
      onPress={press}
      onPressIn={event => feelPress(true, event)}
      onPressOut={event => feelPress(false, event)}
    >
      {iconPosition === IconPosition.LEFT && iconElement}
      {isValidElement(children) ? (
        children
      ) : (
        <View style={styles.row}>
          <Text {...textProps} style={[look.label, textProps?.style, textStyle]}>
            {text}
          </Text>
          {loading && (
            <View aria-hidden>
              <Indicator color={loadingColor} size={loadingSize} style={{ marginRight: text ? 3 : 0 }} />
            </View>
          )}
        </View>
      )}
      {iconPosition === IconPosition.RIGHT && iconElement}
    </Pressable>
  );
}

type PressLimits = Pick<BaseButtonProps, 'throttleTime' | 'throttleOption' | 'debounceTime' | 'debounceOption'>;

/**
 * Returns a throttled or debounced handler that stays the same while the button is mounted. It always calls the latest
 * `onPress`.
 */
function useLimitedPress(
  onPress: (() => void) | undefined,
  { throttleTime, throttleOption, debounceTime, debounceOption }: PressLimits,
) {
  // Reads `onPress` through a stable callback, because the limiter below is created once and would
  // otherwise keep calling the handler from the render in which it was made.
  const press = useStableCallback(() => onPress?.());
  // Held in a ref so that the timing state survives renders. A limiter created anew on each render
  // would forget the previous press and let every press through.
  const limited = useRef<RateLimited<[]>>(undefined);
  // Drops a call that is still waiting when the button unmounts, so `onPress` does not run for a
  // button that is gone.
  useEffect(() => () => limited.current?.cancel(), []);

  return () => {
    // The limiter is created at the first press and then kept, so later changes to the times or
    // options have no effect until the button is mounted again. A time of 0 counts as not set.
    if (throttleTime) limited.current ??= throttle(press, throttleTime, throttleOption);
    else if (debounceTime) limited.current ??= debounce(press, debounceTime, debounceOption);
    // With neither time set there is no limiter, and the press goes straight to the handler.
    (limited.current ?? press)();
  };
}

type ButtonIconProps = {
  icon: ReactElement | ImageSourcePropType;
  position: IconPosition;
  style?: StyleProp<ViewStyle>;
};

function ButtonIcon({ icon, position, style }: ButtonIconProps) {
  // The margin goes on the side facing the label: a left icon gets it at its end, a right icon at
  // its start.
  const gap = position === IconPosition.LEFT ? styles.leftIcon : styles.rightIcon;
  // An element cannot be restyled from here, so it is wrapped in a view that carries the gap and
  // the style. Anything else is taken as an image source and drawn at 12 by 12 unless `style`
  // changes that.
  if (isValidElement(icon)) return <View style={[gap, style]}>{icon}</View>;
  return <Image source={icon as ImageSourcePropType} style={[styles.image, gap, style as StyleProp<ImageStyle>]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  leftIcon: { marginEnd: 4 },
  rightIcon: { marginStart: 4 },
  image: { width: 12, height: 12 },
});
