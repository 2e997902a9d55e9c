/*
 * Shows a `DirectoryViewer` in a modal window and keeps it clear of the screen's safe area insets.
 * The parent controls `visible`; a back press in the window only calls `onRequestClose`.
 */
import { Colors } from '@pelloq/look';
import { ModalWindow } from '@pelloq/ui-kit/modal';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DirectoryViewer, type DirectoryViewerProps } from './DirectoryViewer';

export type DirectoryViewerModalProps = DirectoryViewerProps & { visible: boolean; style?: StyleProp<ViewStyle> };

/** Full-screen file browser. Starts at `entryUri` again each time it opens. */
export function DirectoryViewerModal({ visible, style, ...viewer }: DirectoryViewerModalProps) {
  const { top, bottom } = useSafeAreaInsets();

  // Must stay below the hook, since hooks have to run in every render. Returning null unmounts the
  // viewer and so discards the directory it was in.
  if (!visible) return null;
  return (
    <ModalWindow aria-label={viewer.title || '文件'} onBackPress={viewer.onRequestClose}>
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }, style]}>
        <DirectoryViewer {...viewer} />
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
});
