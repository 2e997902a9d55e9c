export { BadgeDarkTheme, BadgeLightTheme } from '../theme';
export { Badge, type BadgePosition, type BadgeProps } from './Badge';
