import { FullScreenModal } from '../full-screen/FullScreenModal';
import type { PickerFileItem } from '../picked-file';
import { AlbumScreen, type AlbumScreenProps } from './AlbumScreen';

export type CameraLibraryModalProps = AlbumScreenProps & {
  visible?: boolean;
  /** Called without files when the user leaves without a choice. */
  onRequestClose?: (picked?: PickerFileItem[]) => void;
};

/** Lets the user pick pictures and videos from the phone's library; pictures come back compressed. */
export function CameraLibraryModal({ visible = false, onRequestClose, ...screen }: CameraLibraryModalProps) {
  return (
    <FullScreenModal visible={visible} backgroundColor="#fff" onRequestClose={onRequestClose}>
      {close => <AlbumScreen {...screen} onClose={close} />}
    </FullScreenModal>
  );
}
