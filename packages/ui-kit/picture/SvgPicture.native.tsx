/*
 * Draws the SVG string natively, in a square of `size`.
 */
import { SvgXml } from 'react-native-svg';
import type { SvgPictureProps } from './svgPictureProps';

export function SvgPicture({ svg, size }: SvgPictureProps) {
  return <SvgXml xml={svg} width={size} height={size} />;
}
