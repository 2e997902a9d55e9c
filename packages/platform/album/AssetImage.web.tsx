import { View } from 'react-native';
import { useFileUrl } from '../files';
import type { AssetImageProps } from './types';

export function AssetImage({ asset, style, resizeMode = 'center' }: AssetImageProps) {
  const address = useFileUrl(asset.identifier);
  const objectFit = resizeMode === 'cover' || resizeMode === 'contain' ? resizeMode : 'scale-down';
  const fill = { width: '100%', height: '100%', objectFit } as const;
  return (
    <View style={style}>
      {asset.type === 'video' ? (
        <video src={address} preload="metadata" muted style={fill} />
      ) : (
        <img src={address} alt="" style={fill} />
      )}
    </View>
  );
}
