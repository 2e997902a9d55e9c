export { Colors, createAppColors, LightBackgroundColors } from './colors';
export { Strings } from './strings';
export { CommonStyles, DeviceSize, Dimens, DivideBorderStyles } from './styles';
