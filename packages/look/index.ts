export { Colors, createColorPalette, LightBackgroundColors } from './colors';
export { Strings } from './strings';
export { CommonStyles, DeviceSize, Dimens, DivideBorderStyles } from './styles';
