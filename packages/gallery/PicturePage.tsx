import { useLoadable } from '@pelloq/platform/files';
import { ActivityIndicator } from '@pelloq/ui-kit/loading';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { useEffect, useState } from 'react';
import { Animated, Image, Pressable, StyleSheet, View } from 'react-native';
import type { PageProps } from './pageProps';
import { useTap } from './useTap';
import type { Size } from './zoom';

export function PicturePage({ uri, label, fullScreen, frame, motion, isInSight, onPress }: PageProps) {
  const address = useLoadable(uri);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  // Android draws no picture of more than some 25 megapixels; smaller ones keep their details for a closer look.
  const [isReduced, setReduced] = useState(false);
  const [size, setSize] = useState<Size>();
  const tap = useTap({ onTap: onPress, onDoubleTap: fullScreen ? motion.toggleZoom : undefined });

  const isShown = state === 'shown';
  useEffect(() => {
    // Android would take the whole picture into memory to measure it.
    if (!fullScreen || !isInSight || !isShown || !address || isReduced) return;
    let isWanted = true;
    Image.getSize(address, (width, height) => {
      if (!isWanted) return;
      setSize({ width, height });
      motion.setPicture({ width, height });
    });
    return () => {
      isWanted = false;
    };
  }, [fullScreen, isInSight, isShown, address, isReduced, motion]);

  return (
    <Pressable role="button" aria-label={label} style={styles.fill} onPress={event => motion.isHeld() || tap(event)}>
      <Animated.View style={[styles.fill, fullScreen && isInSight && motion.zoom]}>
        {size && mayBeSeeThrough(uri) && <View style={[styles.ground, placeIn(frame, size)]} />}
        <Image
          key={isReduced ? 'reduced' : 'whole'}
          source={{ uri: address }}
          resizeMethod={isReduced ? 'resize' : 'auto'}
          resizeMode={fullScreen ? 'contain' : 'cover'}
          style={styles.fill}
          onLoad={() => setState('shown')}
          onError={() => (isReduced ? setState('failed') : setReduced(true))}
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

/** Dark signs on a see-through ground, such as a signature, would be lost on the black screen. */
const mayBeSeeThrough = (uri: string) => /\.png\b/i.test(uri);

/** Where a picture lies that is shown whole. */
function placeIn(frame: Size, { width, height }: Size) {
  const scale = Math.min(frame.width / width, frame.height / height);
  return { marginHorizontal: (frame.width - width * scale) / 2, marginVertical: (frame.height - height * scale) / 2 };
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  ground: { position: 'absolute', inset: 0, backgroundColor: Palette.Theme.White },
  state: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  failure: { fontSize: 14, color: Palette.Text.Subordinate },
});
