export { SvgPicture } from './SvgPicture';
export type { SvgPictureProps } from './svgPictureProps';
