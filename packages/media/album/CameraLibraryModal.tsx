import { Colors } from '@pelloq/look';
import { SheetWindow } from '@pelloq/ui-kit/modal';
import { StyleSheet } from 'react-native';
import type { PickerFileItem } from '../picked-file';
import { useClose } from '../useClose';
import { AlbumScreen, type AlbumScreenProps } from './AlbumScreen';

export type CameraLibraryModalProps = AlbumScreenProps & {
  visible?: boolean;
  /** Called without files when the user leaves without a choice. */
  onRequestClose?: (picked?: PickerFileItem[]) => void;
};

/** Lets the user pick pictures and videos from the phone's library; pictures come back compressed. */
export function CameraLibraryModal({ visible = false, onRequestClose, ...screen }: CameraLibraryModalProps) {
  const close = useClose(visible, onRequestClose);

  return (
    <SheetWindow aria-label="我的相册" visible={visible} onBackPress={() => close()} style={styles.window}>
      <AlbumScreen {...screen} onClose={close} />
    </SheetWindow>
  );
}

const styles = StyleSheet.create({
  window: { top: 0, backgroundColor: Colors.White },
});
