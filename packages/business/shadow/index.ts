export { ShadowDefault, type ShadowDefaultProps } from './ShadowDefault';
