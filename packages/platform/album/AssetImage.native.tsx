import { Image } from 'expo-image';
import { Platform, View } from 'react-native';
import type { AssetImageProps } from './types';
import { useVideoFirstFrame } from './useVideoFirstFrame';

/**
 * Whether the app has to create the video's thumbnail itself. iOS only renders thumbnails for videos in the media
 * library, Android only for local files.
 */
const needsThumbnail = (address: string) => (Platform.OS === 'ios' ? !/^ph:/.test(address) : /^https?:/.test(address));

/** Shows the library's own thumbnail of a picture or video, which loads faster than the full file. */
export function AssetImage({ asset: { identifier, type }, style, resizeMode = 'center' }: AssetImageProps) {
  const film = type === 'video' && needsThumbnail(identifier) ? identifier : undefined;
  const frame = useVideoFirstFrame(film);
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
