import { Image } from 'react-native';
import type { SvgPictureProps } from './svgPictureProps';

/** Renders the SVG as an image, so that its IDs can't clash with those of other SVGs on the page. */
export function SvgPicture({ svg, size }: SvgPictureProps) {
  const uri = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  return <Image source={{ uri }} resizeMode="contain" style={{ width: size, height: size }} />;
}
