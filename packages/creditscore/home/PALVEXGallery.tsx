import { GalleryView } from '@pelloq/gallery';
import { ClickEvent } from '@pelloq/tracking/events';
import { useIsFocused } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../look';
import { getAdParams } from './getAdParams';
import { useCmdNavigation } from './useCmdNavigation';

export type BannerItem = {
  /** The command that a press runs. */
  standardUrl: string;
  srcFullUrl: string;
};

type PALVEXGalleryProps = {
  bannerList?: BannerItem[];
  /** Names the place in the usage records. */
  business: string;
  trackerParams?: Record<string, unknown>;
  listener?: { onItemPress?: (index: number) => void; onPageChanged?: (from: number, to: number) => void };
  style?: StyleProp<ViewStyle>;
};

/** Advertising pictures that turn by themselves and tell who saw and pressed them. */
export function PALVEXGallery({ bannerList, business, trackerParams, listener, style }: PALVEXGalleryProps) {
  const { cmdNavigation } = useCmdNavigation();
  const isFocused = useIsFocused();
  if (!Array.isArray(bannerList) || bannerList.length === 0) return null;

  function track(what: string, pageIndex: number, banner: BannerItem) {
    new ClickEvent(undefined, `Pelloq集采_${business}_信用评分系统_首页_Banner_${what}`)
      .setProperties({ pageIndex, ...banner, ...trackerParams, ...getAdParams(banner.srcFullUrl) })
      .send();
  }

  return (
    <View style={[styles.place, style]}>
      <View style={styles.frame}>
        <GalleryView
          data={bannerList.map(({ srcFullUrl }) => ({ type: 'image', uri: srcFullUrl }))}
          repeat
          autoPlayDuration={isFocused ? 5 : 0}
          onItemPress={index => {
            cmdNavigation(bannerList[index].standardUrl);
            track('点击', index + 1, bannerList[index]);
            listener?.onItemPress?.(index);
          }}
          onPageChanged={(from, to) => {
            track('曝光', to, bannerList[to]);
            listener?.onPageChanged?.(from, to);
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { paddingHorizontal: 15 },
  frame: {
    aspectRatio: 2.15625,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: Colors.White,
  },
});
