import { useLoadable } from '@pelloq/platform/files';
import { type ImageSourcePropType, type ImageStyle, Image as PlatformImage, type StyleProp } from 'react-native';

export type ImageProps = {
  /** `uri` may also be the path of a local file. */
  source: ImageSourcePropType;
  style?: StyleProp<ImageStyle>;
  resizeMode?: 'cover' | 'contain';
  /** For photos in small places: Android would otherwise keep the whole of a remote one in memory. */
  resizeMethod?: 'resize';
  onError?: () => void;
};

export function Image({ source, resizeMode = 'cover', ...image }: ImageProps) {
  const uri = typeof source === 'object' && 'uri' in source ? source.uri : undefined;
  const address = useLoadable(uri);
  return <PlatformImage {...image} source={uri ? { uri: address } : source} resizeMode={resizeMode} />;
}
