import { Image } from 'expo-image';
import { Platform, View } from 'react-native';
import type { AssetImageProps } from './types';
import { useFirstFrame } from './useFirstFrame';

/** Films that don't lie in the phone's library: iOS draws none of them by itself, and Android only those on the phone. */
const isForeign = (address: string) => (Platform.OS === 'ios' ? !/^ph:/.test(address) : /^https?:/.test(address));

/** Takes the library's own thumbnails, of videos too, instead of the full pictures. */
export function AssetImage({ asset: { identifier, type }, style, resizeMode = 'center' }: AssetImageProps) {
  const film = type === 'video' && isForeign(identifier) ? identifier : undefined;
  const frame = useFirstFrame(film);
  const contentFit = resizeMode === 'cover' || resizeMode === 'contain' ? resizeMode : 'scale-down';
  return (
    <View style={style}>
      <Image
        source={film ? frame : { uri: identifier }}
        contentFit={contentFit}
        recyclingKey={identifier}
        style={{ flex: 1 }}
      />
    </View>
  );
}
