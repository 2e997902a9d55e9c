import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GalleryModal } from './GalleryModal';
import { GalleryPager } from './GalleryPager';
import type { GalleryViewProps } from './types';

/**
 * Swipeable pictures and videos, shown one at a time. Embedded in a screen, or a full-screen viewer with `fullScreen`.
 */
export function GalleryView({
  data = [],
  autoFullScreen = false,
  style = StyleSheet.absoluteFill,
  onItemPress,
  ...pager
}: GalleryViewProps) {
  const [opened, setOpened] = useState<number>();

  function openItem(index: number) {
    onItemPress?.(index);
    setOpened(index);
  }

  return (
    <View style={style}>
      {data.length > 0 && <GalleryPager {...pager} data={data} onItemPress={autoFullScreen ? openItem : onItemPress} />}
      <GalleryModal
        data={data}
        initialIndex={opened}
        visible={opened !== undefined}
        onRequestClose={() => setOpened(undefined)}
      />
    </View>
  );
}
