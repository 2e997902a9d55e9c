import type { CameraSide, FlashMode } from '@pelloq/platform/camera';
import { useState } from 'react';
import { FullScreenModal } from '../full-screen/FullScreenModal';
import { CameraScreen, type CameraScreenProps } from './CameraScreen';
import type { CameraResult } from './useShooting';

export type CameraModalProps = CameraScreenProps & {
  visible?: boolean;
  /** Called without a result when the user leaves without shooting. */
  onRequestClose?: (result?: CameraResult) => void;
};

/** A full-screen camera for one photo or one video. */
export function CameraModal({ visible = false, onRequestClose, ...screen }: CameraModalProps) {
  const [flash, setFlash] = useState<FlashMode>('auto');
  const [side, setSide] = useState<CameraSide>('back');

  return (
    <FullScreenModal visible={visible} backgroundColor="#000" onRequestClose={onRequestClose}>
      {close => (
        <CameraScreen
          {...screen}
          flash={flash}
          side={side}
          onFlashChange={setFlash}
          onSideChange={setSide}
          onClose={close}
        />
      )}
    </FullScreenModal>
  );
}
