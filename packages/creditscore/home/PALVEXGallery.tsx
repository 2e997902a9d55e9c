/*
 * Shows banners in a repeating carousel and connects it to navigation and tracking. A press opens
 * the banner's link, sends an event and then informs the optional listener; a page change does the
 * same without the navigation. The carousel's indexes point into `bannerList`, so the images must
 * keep its order.
 */
import { GalleryView } from '@pelloq/gallery';
import { ClickEvent } from '@pelloq/tracking/events';
import { useIsFocused } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../look';
import { getAdParams } from './getAdParams';
import { useCmdNavigation } from './useCmdNavigation';

export type BannerItem = {
  /** Deep link that opens when the banner is pressed. */
  standardUrl: string;
  /**
   * Image to show. Its query parameters are also added to the tracking events.
   */
  srcFullUrl: string;
};

type PALVEXGalleryProps = {
  bannerList?: BannerItem[];
  /** Name of the page in tracking events. */
  business: string;
  /**
   * Extra event properties, which replace `pageIndex` or banner fields of the same name.
   */
  trackerParams?: Record<string, unknown>;
  listener?: { onItemPress?: (index: number) => void; onPageChanged?: (from: number, to: number) => void };
  style?: StyleProp<ViewStyle>;
};

/** Carousel of advertising banners. Sends a tracking event when a banner is shown or pressed. */
export function PALVEXGallery({ bannerList, business, trackerParams, listener, style }: PALVEXGalleryProps) {
  const { cmdNavigation } = useCmdNavigation();
  const isFocused = useIsFocused();
  // Has to stay below the hooks, because React needs the same hooks in each render, even when the
  // list goes from empty to filled.
  if (!Array.isArray(bannerList) || bannerList.length === 0) return null;

  // Properties spread later win, so the image URL's parameters come out on top. An image URL
  // ending in "a.png?x=1&ad=2" adds `ad: '2'`, since `getAdParams` drops everything before the
  // first "&".
  function track(action: string, pageIndex: number, banner: BannerItem) {
    new ClickEvent(undefined, `Pelloq集采_${business}_信用评分系统_首页_Banner_${action}`)
      .setProperties({ pageIndex, ...banner, ...trackerParams, ...getAdParams(banner.srcFullUrl) })
      .send();
  }

  // The autoplay duration becomes 0 while another screen has the focus.
  return (
    <View style={[styles.container, style]}>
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

/**
 * On a screen 375 wide, the padding leaves 345 for the frame, and the aspect ratio makes it 160
 * high. `overflow` clips the images to the rounded corners.
 */
const styles = StyleSheet.create({
  container: { paddingHorizontal: 15 },
  frame: {
    aspectRatio: 2.15625,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: Colors.White,
  },
});
