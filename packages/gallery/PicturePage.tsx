import { useFileUrl } from '@pelloq/platform/files';
import { ActivityIndicator } from '@pelloq/ui-kit/loading';
import { useAccidentalPressFilter } from '@pelloq/ui-kit/presses';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { useEffect, useState } from 'react';
import { Animated, Image, Pressable, StyleSheet, View } from 'react-native';
import type { GalleryPageProps } from './galleryPageProps';
import { useDoubleTap } from './useDoubleTap';
import type { Size } from './zoom';

export function PicturePage({ uri, label, fullScreen, frame, motion, isCurrentPage, onPress }: GalleryPageProps) {
  const loadableUri = useFileUrl(uri);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  // Android can't render pictures of more than about 25 megapixels. Only these are downscaled, so that all others stay
  // sharp when zoomed in.
  const [isDownscaled, setDownscaled] = useState(false);
  const [size, setSize] = useState<Size>();
  const tap = useDoubleTap({ onTap: onPress, onDoubleTap: fullScreen ? motion.toggleZoom : undefined });
  const press = useAccidentalPressFilter(event => motion.isDragging() || tap(event));

  const isShown = state === 'shown';
  useEffect(() => {
    // Reads the picture's size only when needed, because Android loads the whole picture into memory for that.
    if (!fullScreen || !isCurrentPage || !isShown || !loadableUri || isDownscaled) return;
    let isCurrent = true;
    Image.getSize(loadableUri, (width, height) => {
      if (!isCurrent) return;
      setSize({ width, height });
      motion.setPicture({ width, height });
    });
    return () => {
      isCurrent = false;
    };
  }, [fullScreen, isCurrentPage, isShown, loadableUri, isDownscaled, motion]);

  return (
    <Pressable role="button" aria-label={label} style={styles.fill} onPress={press}>
      <Animated.View style={[styles.fill, fullScreen && isCurrentPage && motion.zoom]}>
        {size && canBeTransparent(uri) && <View style={[styles.whiteBackground, getFitMargins(frame, size)]} />}
        <Image
          key={isDownscaled ? 'reduced' : 'whole'}
          source={{ uri: loadableUri }}
          resizeMethod={isDownscaled ? 'resize' : 'auto'}
          resizeMode={fullScreen ? 'contain' : 'cover'}
          style={styles.fill}
          onLoad={() => setState('shown')}
          onError={() => (isDownscaled ? setState('failed') : setDownscaled(true))}
        />
      </Animated.View>
      {!isShown && (
        <View style={styles.state} pointerEvents="none">
          {state === 'loading' ? <ActivityIndicator /> : <Text style={styles.failure}>图片加载失败</Text>}
        </View>
      )}
    </Pressable>
  );
}

/**
 * Only PNG pictures can be transparent. They get a white background, since dark content such as a signature would be
 * invisible on black.
 */
const canBeTransparent = (uri: string) => /\.png\b/i.test(uri);

/** Returns the margins around a picture that is scaled to fit into the frame. */
function getFitMargins(frame: Size, { width, height }: Size) {
  const scale = Math.min(frame.width / width, frame.height / height);
  return { marginHorizontal: (frame.width - width * scale) / 2, marginVertical: (frame.height - height * scale) / 2 };
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  whiteBackground: { position: 'absolute', inset: 0, backgroundColor: Palette.Theme.White },
  state: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  failure: { fontSize: 14, color: Palette.Text.Subordinate },
});
