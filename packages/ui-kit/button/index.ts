export { ButtonDarkTheme, ButtonLightTheme } from '../theme/colors/basics';
export { BaseButton, type BaseButtonProps } from './BaseButton';
export { Button, type ButtonProps } from './Button';
export { IconPosition } from './IconPosition';
