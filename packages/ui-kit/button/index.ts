export { ButtonDarkTheme, ButtonLightTheme } from '../theme/colors/basics';
export { BaseButton, type BaseButtonProps } from './BaseButton';
export { Button, type ButtonProps } from './Button';
export { ButtonGroup, type ButtonGroupProps } from './ButtonGroup';
export { IconPosition } from './IconPosition';
