import { useLoadable } from '@pelloq/platform/files';
import { type ImageSourcePropType, type ImageStyle, Image as PlatformImage, type StyleProp } from 'react-native';

export type ImageProps = {
  /** `uri` may also be the path of a local file. */
  source: ImageSourcePropType;
  style?: StyleProp<ImageStyle>;
  resizeMode?: 'cover' | 'contain';
  onError?: () => void;
};

export function Image({ source, style, resizeMode = 'cover', onError }: ImageProps) {
  const uri = typeof source === 'object' && 'uri' in source ? source.uri : undefined;
  const address = useLoadable(uri);
  return (
    <PlatformImage source={uri ? { uri: address } : source} style={style} resizeMode={resizeMode} onError={onError} />
  );
}
