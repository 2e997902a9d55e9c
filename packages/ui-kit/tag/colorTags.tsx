/*
 * Builds colored tags in layers on top of the unstyled `Tag`. `NormalTag` adds the shape, white
 * text and a filled background, and the other tags render a `NormalTag` with their own colors laid
 * over it. Styles are passed down as arrays in which later entries win: first those of
 * `NormalTag`, then those of the variant, then those of the caller.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../icon';
import { Palette, useThemeByKey } from '../theme';
import { Touchable } from '../touchable';
import { colorToRGBA } from './colorToRGBA';
import { Tag, type TagProps } from './Tag';

export type TagType = 'primary' | 'success' | 'warning' | 'danger';

export type NormalTagProps = TagProps & { type?: TagType };

/** Props of a tag whose color can be set. `color` overrides the theme, and the theme overrides `type`. */
export type OuterTagProps = NormalTagProps & { color?: string };
export type LightBgTagProps = OuterTagProps & { alpha?: number };
export type IconTagProps = OuterTagProps & { onPress?: () => void };

/**
 * `primary` has no entry, so its lookup gives `undefined` and the next fallback applies.
 */
const typeColors: { [type in TagType]?: string } = {
  success: Palette.Theme.Success,
  warning: Palette.Theme.Warning,
  danger: Palette.Theme.Danger,
};

/**
 * Returns the first color that is set, and `||` also skips empty strings. For example,
 * `type="danger"` gives `Palette.Theme.Danger` only if there is neither a `color` nor a theme
 * color under `key`.
 */
function useTagColor(key: 'OuterTag' | 'LightTag' | 'IconTag', { color, type = 'primary' }: OuterTagProps) {
  const themed = useThemeByKey(key);
  return color || themed.color || typeColors[type] || Palette.Theme.Primary;
}

/** Tag with white text on the color of its type. */
export function NormalTag({ type = 'primary', style, titleStyle, ...props }: NormalTagProps) {
  const themed = useThemeByKey('NormalTag');
  // Here the type comes before the theme, unlike in `useTagColor`. A theme color therefore only
  // affects `primary` tags.
  const backgroundColor = typeColors[type] ?? themed.color ?? Palette.Theme.Primary;
  return <Tag {...props} style={[styles.tag, { backgroundColor }, style]} titleStyle={[styles.title, titleStyle]} />;
}

/** Tag with colored text and a border of the same color. */
export function OuterTag({ color, style, titleStyle, ...props }: OuterTagProps) {
  const tagColor = useTagColor('OuterTag', { color, ...props });
  // `type` is still in `props`, so `NormalTag` also sets a background for it. `outlined` comes
  // later in the style array and makes it transparent.
  return (
    <NormalTag
      {...props}
      style={[styles.outlined, { borderColor: tagColor }, style]}
      titleStyle={[{ color: tagColor }, titleStyle]}
    />
  );
}

/** Tag with colored text on a light tint of the same color. */
export function LightBgTag({ color, alpha = 0.1, style, titleStyle, ...props }: LightBgTagProps) {
  const tagColor = useTagColor('LightTag', { color, ...props });
  // With the default `alpha`, the color "#1A72FF" gives the background "rgba(26,114,255,0.1)",
  // while the text keeps the full color.
  return (
    <NormalTag
      {...props}
      style={[{ backgroundColor: colorToRGBA(tagColor, alpha) }, style]}
      titleStyle={[{ color: tagColor }, titleStyle]}
    />
  );
}

/** Pressable tag with a close icon. */
export function IconTag({ color, onPress, icon, style, ...props }: IconTagProps) {
  const tagColor = useTagColor('IconTag', { color, ...props });
  // The icon has no press handler of its own here: a press anywhere on the tag calls `onPress`.
  return (
    <Touchable onPress={onPress} style={styles.pressable}>
      <NormalTag
        {...props}
        icon={icon ?? <Icon name="icnavigation_close" color={Palette.Theme.White} size={12} style={styles.closeIcon} />}
        style={[styles.centred, { backgroundColor: tagColor }, style]}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tag: { alignSelf: 'flex-start', borderRadius: 2 },
  title: { marginHorizontal: 8, marginVertical: 3, color: Palette.Theme.White, fontSize: 12, textAlign: 'center' },
  outlined: { borderWidth: 1, backgroundColor: 'transparent' },
  pressable: { alignSelf: 'flex-start' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  closeIcon: { marginRight: 10 },
});
