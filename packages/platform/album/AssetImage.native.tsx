import { Image } from 'expo-image';
import { View } from 'react-native';
import type { AssetImageProps } from './types';

/** Takes the library's own thumbnails, of videos too, instead of the full pictures. */
export function AssetImage({ asset, style, resizeMode = 'center' }: AssetImageProps) {
  const contentFit = resizeMode === 'cover' || resizeMode === 'contain' ? resizeMode : 'scale-down';
  return (
    <View style={style}>
      <Image
        source={{ uri: asset.identifier }}
        contentFit={contentFit}
        recyclingKey={asset.identifier}
        style={{ flex: 1 }}
      />
    </View>
  );
}
