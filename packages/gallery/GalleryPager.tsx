import { getTouchActionStyle } from '@pelloq/ui-kit/touch-action';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GalleryPageIndicator } from './GalleryPageIndicator';
import { GalleryTopBar } from './GalleryTopBar';
import { PicturePage } from './PicturePage';
import { createPagerGestures } from './pagerGestures';
import type { GalleryItem, GalleryViewProps } from './types';
import { VideoPage } from './VideoPage';

export type GalleryPagerProps = Omit<GalleryViewProps, 'data' | 'autoFullScreen' | 'style'> & {
  data: readonly GalleryItem[];
};

/** Height of the area at the bottom of a video that contains its play button and timeline. */
const videoControls = 80;

export function GalleryPager({
  data,
  initialIndex = 0,
  repeat = false,
  autoPlayDuration = 0,
  fullScreen = false,
  onRequestClose,
  pageControlStyle = 'number',
  pageIndicatorTintColor,
  currentPageIndicatorTintColor,
  hiddenIndicator = false,
  allowSaveImage = false,
  onSaveImage,
  onPageChanged,
  onItemPress,
  onLoadMore,
}: GalleryPagerProps) {
  const count = data.length;
  const startIndex = Math.max(0, Math.min(initialIndex, count - 1));
  // Converts a page number to the index of its item. With `repeat`, page numbers continue below 0 and beyond the last
  // item.
  const indexOf = (page: number) => ((page % count) + count) % count;
  const [{ page, from }, setTurn] = useState({ page: startIndex, from: startIndex });
  const [motion] = useState(() =>
    createPagerGestures(startIndex, next => setTurn(last => ({ page: next, from: last.page }))),
  );
  const [frame, setFrame] = useState({ width: 0, height: 0 });

  const isEndless = repeat && count > 1;
  const firstPage = isEndless ? -Infinity : 0;
  const lastPage = isEndless ? Infinity : count - 1;
  const index = indexOf(page);
  const { type, uri } = data[index];

  const { bottom } = useSafeAreaInsets();
  const zoomable = fullScreen && type === 'image';
  const controlsHeight = fullScreen && type === 'video' ? videoControls + bottom : 0;
  useLayoutEffect(
    () => motion.setUp({ frame, firstPage, lastPage, zoomable, controlsHeight }),
    [motion, frame, firstPage, lastPage, zoomable, controlsHeight],
  );

  const reportTurn = useEffectEvent(() => {
    onPageChanged?.(indexOf(from), index);
    if (page === lastPage) onLoadMore?.();
  });
  useEffect(() => {
    if (page !== from) reportTurn();
  }, [page, from]);

  const pageDuration = count > 1 ? autoPlayDuration * 1000 : 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: restarts the timer when the user turns the page
  useEffect(() => {
    if (!pageDuration) return;
    const timer = setInterval(motion.turn, pageDuration);
    return () => clearInterval(timer);
  }, [motion, pageDuration, page]);

  const press = () => (onItemPress ? onItemPress(index) : fullScreen && onRequestClose?.());

  const pages = [page - 1, page, page + 1].filter(near => near >= firstPage && near <= lastPage);
  return (
    <View
      style={[styles.frame, fullScreen && styles.fullScreen]}
      // On a hidden screen the width is 0. Keep the last size until the screen is shown again.
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setFrame(layout)}
    >
      <Animated.View
        {...motion.panHandlers}
        // The strip is as wide as all its pages, because on Android a video only receives touches within its parent's
        // bounds.
        style={[
          styles.strip,
          { left: pages[0] * frame.width, width: pages.length * frame.width },
          { transform: [{ translateX: motion.strip }] },
        ]}
      >
        {frame.width > 0 &&
          pages.map((near, place) => {
            const item = data[indexOf(near)];
            const Page = item.type === 'video' ? VideoPage : PicturePage;
            return (
              <View key={near} style={[styles.page, { left: place * frame.width, width: frame.width }]}>
                <Page
                  uri={item.uri}
                  label={`${indexOf(near) + 1}/${count}`}
                  fullScreen={fullScreen}
                  frame={frame}
                  motion={motion}
                  isCurrentPage={near === page}
                  onPress={press}
                />
              </View>
            );
          })}
      </Animated.View>
      {count > 1 && !hiddenIndicator && (
        <GalleryPageIndicator
          kind={pageControlStyle}
          index={index}
          count={count}
          inBar={fullScreen}
          color={pageIndicatorTintColor}
          currentColor={currentPageIndicatorTintColor}
        />
      )}
      {fullScreen && (
        <GalleryTopBar
          picture={allowSaveImage && type === 'image' ? uri : undefined}
          onSaved={() => onSaveImage?.(index)}
          onClose={onRequestClose}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  fullScreen: { backgroundColor: '#000000', ...getTouchActionStyle('none') },
  // Leaves only vertical scrolling to the browser, so that the pager receives horizontal swipes.
  strip: { position: 'absolute', top: 0, bottom: 0, ...getTouchActionStyle('pan-y'), userSelect: 'none' },
  page: { position: 'absolute', top: 0, bottom: 0 },
});
