import { Colors } from '@pelloq/look';
import { SheetWindow } from '@pelloq/ui-kit/modal';
import { StyleSheet } from 'react-native';
import type { PickerFileItem } from '../picked-file';
import { useIgnoreLateModalResults } from '../useIgnoreLateModalResults';
import { AlbumScreen, type AlbumScreenProps } from './AlbumScreen';

export type CameraLibraryModalProps = AlbumScreenProps & {
  visible?: boolean;
  /** Called with the selected files, or without files when the user cancels. */
  onRequestClose?: (picked?: PickerFileItem[]) => void;
};

/** Lets the user select pictures and videos from the phone's album. Pictures are returned compressed. */
export function CameraLibraryModal({ visible = false, onRequestClose, ...screen }: CameraLibraryModalProps) {
  const close = useIgnoreLateModalResults(visible, onRequestClose);

  return (
    <SheetWindow aria-label="我的相册" visible={visible} onBackPress={() => close()} style={styles.window}>
      <AlbumScreen {...screen} onClose={close} />
    </SheetWindow>
  );
}

const styles = StyleSheet.create({
  window: { top: 0, backgroundColor: Colors.White },
});
