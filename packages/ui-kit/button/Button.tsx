/*
 * Renders a button with a fixed default look that callers adjust through style props or the
 * presets in `Button.styles`. Disabled and loading are merged into one inactive state, which
 * blocks presses and switches the background, the icons and the optional disable styles. Children
 * are either a label, shown between the optional icons, or a function that takes over the whole
 * content.
 */
import type { ReactNode, Ref } from 'react';
import {
  ActivityIndicator,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type View,
  type ViewStyle,
} from 'react-native';
import { Icon, type IconProps } from '../icon';
import { useAccidentalPressFilter } from '../presses';
import { Text } from '../text';
import { Palette } from '../theme/palette';
import { buttonStylePresets } from './buttonStylePresets';

export type ButtonProps = Omit<PressableProps, 'children' | 'style' | 'disabled'> & {
  ref?: Ref<View>;
  /** Label of the button, or a function that renders its whole content. */
  children?: ReactNode | ((state: { loading: boolean; disabled: boolean }) => ReactNode);
  /** Label of a button without children. */
  title?: string;
  disabled?: boolean;
  loading?: boolean;
  loadingColor?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Applies while the button is loading, too, as does `disableTextStyle`.
   */
  disableStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  disableTextStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  prefixIcon?: IconProps;
  suffixIcon?: IconProps;
  round?: 'both' | 'left' | 'right';
};

export function Button({
  children,
  title = '',
  disabled = false,
  loading = false,
  loadingColor = Palette.Theme.White,
  style,
  disableStyle,
  textStyle,
  disableTextStyle,
  numberOfLines,
  prefixIcon,
  suffixIcon,
  round,
  onPress,
  ...props
}: ButtonProps) {
  const press = useAccidentalPressFilter(onPress, props['aria-label']);
  // A function child still receives `loading` and `disabled` separately, so it can tell the two
  // apart.
  const inactive = disabled || loading;

  // Later styles win, so the order matters: `style` can replace the gray inactive background,
  // `disableStyle` can in turn replace `style`, and the pressed opacity comes last. The row layout
  // is left out for a function child, which arranges its own content.
  return (
    <Pressable
      role="button"
      aria-busy={loading}
      {...props}
      disabled={inactive}
      onPress={press}
      style={({ pressed }) => [
        typeof children !== 'function' && styles.row,
        styles.ground,
        inactive && styles.inactive,
        style,
        round && roundCorners[round],
        inactive && disableStyle,
        pressed && styles.pressed,
      ]}
    >
      {typeof children === 'function' ? (
        children({ loading, disabled })
      ) : (
        <>
          {prefixIcon && <ButtonIcon {...prefixIcon} inactive={inactive} />}
          <Text numberOfLines={numberOfLines} style={[styles.label, textStyle, inactive && disableTextStyle]}>
            {children || title}
          </Text>
          {suffixIcon && <ButtonIcon {...suffixIcon} inactive={inactive} />}
          {loading && <ActivityIndicator aria-hidden color={loadingColor} />}
        </>
      )}
    </Pressable>
  );
}

/** Style presets to spread onto a button: `<Button {...Button.styles.small()} />`. */
Button.styles = buttonStylePresets;

/**
 * An inactive button keeps only the icon's name and draws it in white at size 18, ignoring the
 * caller's other icon props.
 */
function ButtonIcon({ inactive, ...icon }: IconProps & { inactive: boolean }) {
  return inactive ? <Icon name={icon.name} color={Palette.Theme.White} size={18} /> : <Icon {...icon} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  ground: { height: 40, backgroundColor: Palette.Theme.Primary },
  pressed: { opacity: 0.55 },
  inactive: { backgroundColor: Palette.Ribs.Disable },
  label: { color: Palette.Theme.White, fontSize: 18, paddingHorizontal: 4 },
});

/**
 * A radius far above half the height is limited to what fits, so the ends become half circles at
 * any height.
 */
const roundCorners = StyleSheet.create({
  both: { borderRadius: 9999 },
  left: { borderTopLeftRadius: 9999, borderBottomLeftRadius: 9999 },
  right: { borderTopRightRadius: 9999, borderBottomRightRadius: 9999 },
});
