/*
 * Turns a button's style props and its surroundings into styles for the container and the label,
 * without any state or hooks. A base color is picked from the type first, and the background,
 * border and label colors are then derived from it. Pressed feedback is decided before the
 * disabled, plain and custom colors. Size and shape are independent of the colors.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { Ribs, Text, Theme } from '../theme/palette';

export type ButtonType = 'default' | 'primary' | 'success' | 'warning' | 'danger';
export type ButtonSize = 'large' | 'normal' | 'small' | 'mini';

export type ButtonStyleProps = {
  type?: ButtonType;
  size?: ButtonSize;
  /** Renders an outlined button on a white background. */
  plain?: boolean;
  disable?: boolean;
  shape?: 'square' | 'round';
  /** Changes the colors while the button is pressed. */
  feedback?: boolean;
  enableBgColor?: string;
  disableBgColor?: string;
  enableTextColor?: string;
  disableTextColor?: string;
};

const typeColors = {
  primary: Theme.Primary,
  success: Theme.Success,
  warning: Theme.Warning,
  danger: Theme.Danger,
};

/**
 * `widthShare` is a fraction of the window width: a normal button in a window 400 wide is 0.28 ×
 * 400 = 112 wide.
 */
const sizes = {
  large: { widthShare: 0.9, height: 44, fontSize: 16 },
  normal: { widthShare: 0.28, height: 44, fontSize: 16 },
  small: { widthShare: 0.2, height: 36, fontSize: 14 },
  mini: { widthShare: 0.14, height: 32, fontSize: 12 },
};

type Surroundings = { themeColor: string; windowWidth: number; pressed: boolean };

/** Returns the styles of the container and the label. */
export function getButtonStylesFromProps(
  look: ButtonStyleProps,
  surroundings: Surroundings,
): { container: ViewStyle; label: TextStyle } {
  const { type = 'default', size = 'normal', plain, disable, shape } = look;
  const { widthShare, height, fontSize } = sizes[size];
  // Only the primary type follows the theme color; the others are fixed palette colors.
  const typeColor = type === 'default' ? Theme.White : type === 'primary' ? surroundings.themeColor : typeColors[type];

  return {
    container: {
      ...getBackgroundColors(look, typeColor, surroundings.pressed),
      width: widthShare * surroundings.windowWidth,
      height,
      margin: 5,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: plain && !disable ? 1 : 0,
      borderRadius: shape === 'round' ? 999 : 4,
    },
    label: { fontSize, color: getLabelColor(look, typeColor) },
  };
}

function getBackgroundColors(look: ButtonStyleProps, typeColor: string, pressed: boolean) {
  const { type = 'default', plain, disable, feedback, enableBgColor, disableBgColor } = look;

  // Pressed feedback returns early, so it takes precedence over every color chosen below.
  if (feedback && pressed) {
    const background = enableBgColor ?? typeColor;
    // White at partial opacity would hardly show on a light page, so white and plain buttons turn
    // light gray. Others keep their hue: "#101010" becomes "#10101050".
    const color = plain || isWhite(background) ? Theme.LightGray : makeTranslucent(background);
    return { backgroundColor: color, borderColor: color };
  }

  // The default type has no entry in `typeColors`, so it needs its own gray.
  const disabledColor = type === 'default' ? Ribs.Disable : makeTranslucent(typeColors[type]);
  const typeGround = disable ? disabledColor : plain ? Theme.White : typeColor;
  const typeBorder = disable ? disabledColor : type === 'default' ? Ribs.Divider : typeColor;
  // The type's colors apply in full only when neither custom background is set.
  if (!enableBgColor && !disableBgColor) return { backgroundColor: typeGround, borderColor: typeBorder };

  // A custom color missing for the current state falls back to the type's color, so a disabled
  // button with only `enableBgColor` gets the usual gray. The border color is visible only on an
  // enabled plain button, since the others have a border width of 0.
  return {
    backgroundColor: (disable ? disableBgColor : plain ? Theme.White : enableBgColor) ?? typeGround,
    borderColor: plain ? (enableBgColor ?? typeBorder) : Theme.White,
  };
}

function getLabelColor(look: ButtonStyleProps, typeColor: string) {
  const { type = 'default', plain, disable, enableBgColor, enableTextColor, disableTextColor } = look;
  // A plain button has a white ground, so its label takes the type's color instead of white.
  const usual = plain ? typeColor : type === 'default' ? Text.Primary : Text.White;
  if (!enableTextColor) return usual;
  return (disable ? disableTextColor : plain ? enableBgColor : enableTextColor) ?? usual;
}

function isWhite(color: string) {
  return color === 'white' || color === '#fff';
}

/** Makes a color in the format #RRGGBB translucent, with an alpha value of 0x50. */
function makeTranslucent(color: string) {
  return `${color}50`;
}
