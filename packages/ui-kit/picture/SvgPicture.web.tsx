import { Image } from 'react-native';
import type { SvgPictureProps } from './svgPictureProps';

/** An image of its own document: names inside one drawing never meet those of another on the same page. */
export function SvgPicture({ svg, size }: SvgPictureProps) {
  const uri = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  return <Image source={{ uri }} resizeMode="contain" style={{ width: size, height: size }} />;
}
