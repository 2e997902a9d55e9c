/*
 * Renders one video across its whole page and replaces it with a message once the player reports
 * an error. An effect steers the player through a ref whenever the page becomes current or stops
 * being so. In full screen the player shows its own controls; elsewhere a button with a play icon
 * covers the video and forwards presses to `onPress`.
 */
import { type VideoHandle, VideoView } from '@pelloq/platform/video';
import { Glyph } from '@pelloq/ui-kit/icon';
import { useAccidentalPressFilter } from '@pelloq/ui-kit/presses';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { galleryGlyphs } from './galleryGlyphs';
import type { GalleryPageProps } from './galleryPageProps';

/**
 * One video of a gallery. Plays while it is the current page of the full-screen viewer; elsewhere, shows its first
 * frame.
 */
export function VideoPage({ uri, label, fullScreen, motion, isCurrentPage, onPress }: GalleryPageProps) {
  const video = useRef<VideoHandle>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const { bottom } = useSafeAreaInsets();
  // A swipe that ends on the button can still arrive as a press. `isDragging()` is then true, and
  // the short circuit skips `onPress`.
  const press = useAccidentalPressFilter(() => motion.isDragging() || onPress());

  // The ref is null once the failure message has replaced the player, so a later page change needs
  // the optional calls.
  useEffect(() => {
    if (fullScreen && isCurrentPage) video.current?.play();
    else video.current?.pause();
  }, [fullScreen, isCurrentPage]);

  // Must stay below the hooks, since React needs the same hooks in the same order on every render.
  if (hasFailed) {
    return (
      <View style={styles.centre}>
        <Text style={styles.failure}>视频播放失败</Text>
      </View>
    );
  }
  return (
    <>
      <VideoView
        ref={video}
        uri={uri}
        controls={fullScreen}
        contentFit={fullScreen ? 'contain' : 'cover'}
        // Keeps the phone's navigation bar from covering the timeline.
        style={[styles.fill, fullScreen && { marginBottom: bottom }]}
        onError={() => setHasFailed(true)}
      />
      {!fullScreen && (
        <Pressable role="button" aria-label={label} style={styles.cover} onPress={press}>
          <Glyph path={galleryGlyphs.play} size={44} color={Palette.Theme.White} />
        </Pressable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  cover: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  failure: { fontSize: 14, color: Palette.Text.Subordinate },
});
