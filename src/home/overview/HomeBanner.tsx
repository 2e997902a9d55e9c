/*
 * Shows the pictures from useHomeBanner in a repeating gallery, with a faint skyline in their
 * place while there are none. The gallery gets an autoplay duration of 4 while the screen has
 * focus and 0 otherwise.
 */
import { GalleryView } from '@pelloq/gallery';
import { ConstructionSkyline } from '@pelloq/look/construction-skyline';
import { useIsFocused } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useHomeBanner } from './useHomeBanner';

export function HomeBanner({ style }: { style?: StyleProp<ViewStyle> }) {
  const { bannerData } = useHomeBanner();
  const isFocused = useIsFocused();
  // Drops empty paths, so a list of one empty and one real path gives one picture. A missing
  // response, a missing list or a list of empty paths gives an empty array, which brings up the
  // skyline.
  const pictures = bannerData?.picturePaths?.filter(Boolean) ?? [];

  return (
    <View style={style}>
      <View style={styles.banner}>
        {pictures.length === 0 && (
          <View style={styles.city}>
            <ConstructionSkyline />
          </View>
        )}
        <GalleryView
          data={pictures.map(uri => ({ type: 'image', uri }))}
          repeat
          autoPlayDuration={isFocused ? 4 : 0}
          pageControlStyle="dot"
          style={styles.gallery}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Aspect ratio of the banner pictures.
  banner: { aspectRatio: 3.58 },
  // Extends the skyline across the full page width and down to the card below.
  city: { position: 'absolute', right: -16, bottom: -4, left: -16, opacity: 0.4 },
  gallery: { flex: 1, borderRadius: 8, overflow: 'hidden' },
});
