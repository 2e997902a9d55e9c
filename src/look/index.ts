export { headerStyle } from '@pelloq/navigation';
export { Colors } from './colors';
export { Images } from './images';
export { Strings } from './strings';
export { CommonStyles, DeviceSize, Dimens, DivideBorderStyles } from './styles';
