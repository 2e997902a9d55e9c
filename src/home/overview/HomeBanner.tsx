import { GalleryView } from '@pelloq/gallery';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useHomeBanner } from './useHomeBanner';

export function HomeBanner({ style }: { style?: StyleProp<ViewStyle> }) {
  const { bannerData } = useHomeBanner();
  const pictures = bannerData?.picturePaths ?? [];

  return (
    <View style={[styles.banner, style]}>
      <GalleryView
        data={pictures.map(uri => ({ type: 'image', uri }))}
        repeat
        autoPlayDuration={4}
        pageControlStyle="dot"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { height: 100, borderRadius: 8, overflow: 'hidden', backgroundColor: 'rgba(255, 255, 255, 0.2)' },
});
