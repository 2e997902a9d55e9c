export { DotLine, type DotLineProps } from './DotLine';
