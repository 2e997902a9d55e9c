import { useFileUrl } from '@pelloq/platform/files';
import { type ImageSourcePropType, type ImageStyle, Image as PlatformImage, type StyleProp } from 'react-native';

export type ImageProps = {
  /** `uri` can be a URL or the path of a local file. */
  source: ImageSourcePropType;
  style?: StyleProp<ImageStyle>;
  resizeMode?: 'cover' | 'contain';
  /** Use it for thumbnails. Otherwise, Android keeps the full-size remote picture in memory. */
  resizeMethod?: 'resize';
  onError?: () => void;
};

export function Image({ source, resizeMode = 'cover', ...image }: ImageProps) {
  const uri = typeof source === 'object' && 'uri' in source ? source.uri : undefined;
  const loadableUri = useFileUrl(uri);
  return <PlatformImage {...image} source={uri ? { uri: loadableUri } : source} resizeMode={resizeMode} />;
}
