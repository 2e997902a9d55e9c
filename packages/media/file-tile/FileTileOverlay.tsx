import { Colors } from '@pelloq/look';
import { ActivityIndicator } from '@pelloq/ui-kit/loading';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';

/** State shown by an overlay on a file's tile. "more" marks a tile that opens the list of further files. */
export type FileTileState = 'waiting' | 'failed' | 'more';

/** Overlay on a file's tile with its upload progress, an upload error or the label "more". */
export function FileTileOverlay({ state, progress = 0 }: { state: FileTileState; progress?: number }) {
  const showsProgress = state === 'waiting' && progress > 0 && progress < 1;

  return (
    <View style={[StyleSheet.absoluteFill, styles.cover, state === 'more' && styles.dark]} pointerEvents="none">
      {state === 'failed' && <Text style={styles.text}>上传失败</Text>}
      {state === 'more' && <Text style={[styles.text, styles.more]}>更多</Text>}
      {state === 'waiting' && <ActivityIndicator color={Colors.White} />}
      {showsProgress && <Text style={styles.progress}>{`${Math.floor(progress * 100)}%`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  text: { fontSize: 14, color: Colors.White },
  more: { fontSize: 16 },
  progress: { marginTop: 4, fontSize: 11, color: Colors.White },
});
