/*
 * Draws a named icon in one color from a table of SVG paths. The table is read while rendering and
 * registering doesn't trigger a render, so additional icons have to be registered before they are
 * first shown.
 */
import type { ViewProps } from 'react-native';
import { Palette } from '../theme/palette';
import { Glyph } from './glyph';
import { glyphs } from './glyphs';

export type IconName = keyof typeof glyphs;

export type IconProps = ViewProps & {
  /** Icon name. Nothing is rendered for unknown names. */
  name: IconName | (string & {});
  size?: number;
  color?: string;
};

/**
 * A copy, so that registering icons leaves `glyphs` unchanged.
 */
const paths: Record<string, string> = { ...glyphs };

/** Registers additional icons, which only other apps use. */
export const registerIcons = (more: Record<string, string>) => Object.assign(paths, more);

const defaultColor = '#333333';
const defaultColors: Record<string, string> = {
  icgeneral_checkBox_selected: Palette.Theme.Primary,
  icgeneral_checkBox_Disable: Palette.Ribs.Disable,
  iccamera_checkBox_square_selected: Palette.Theme.Primary,
};
/**
 * Drawings that don't use the default view box. At size 18, `icimage` is 18 wide and 18 × 179.2 /
 * 224 = 14.4 high.
 */
const viewBoxes: Record<string, string> = {
  icimage: '16 38.4 224 179.2',
};

export function Icon({ name, size = 18, color, ...props }: IconProps) {
  // Ignores inherited names such as 'toString', which a plain lookup would find.
  if (!Object.hasOwn(paths, name)) return null;

  return (
    <Glyph
      {...props}
      path={paths[name]}
      size={size}
      color={color || defaultColors[name] || defaultColor}
      viewBox={viewBoxes[name]}
    />
  );
}
