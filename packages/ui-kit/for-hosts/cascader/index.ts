export { CascaderDarkTheme, CascaderLightTheme } from '../../theme';
export { Cascader, type CascaderProps } from './Cascader';
export { CascaderModal, type CascaderModalProps } from './CascaderModal';
export { CascaderView, type CascaderViewProps } from './CascaderView';
export { type CascaderNode, findSelectedPathByKey, SpaceDataLocation } from './path';
