export { flexAlign, flexJustify, Space, type SpaceProps } from './Space';
