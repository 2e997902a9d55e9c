/*
 * Plays a local video file on a black screen, starting at once, with the document's name as the
 * header title.
 */
import { VideoView } from '@pelloq/platform/video';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CreditScreenProps } from '../routes';

export function VideoScreen({ navigation, route }: CreditScreenProps<'VideoScreen'>) {
  // The key `fileNmae` has to match the one that `HelpCenter` pushes, or the title is lost.
  const { filePath, fileNmae: title } = route.params;
  const { bottom } = useSafeAreaInsets();

  // A layout effect sets the title before the screen is painted.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <VideoView uri={filePath} autoPlay controls contentFit="contain" style={styles.video} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000' },
  video: { flex: 1 },
});
