import type { CameraSide, FlashMode } from '@pelloq/platform/camera';
import { SheetWindow } from '@pelloq/ui-kit/modal';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useIgnoreLateModalResults } from '../useIgnoreLateModalResults';
import { CameraScreen, type CameraScreenProps } from './CameraScreen';
import type { CameraResult } from './useCameraCapture';

export type CameraModalProps = CameraScreenProps & {
  visible?: boolean;
  /** Called with the photo or video, or without a result when the user cancels. */
  onRequestClose?: (result?: CameraResult) => void;
};

/** Full-screen camera that takes one photo or video and then closes. */
export function CameraModal({ visible = false, onRequestClose, ...screen }: CameraModalProps) {
  const [flash, setFlash] = useState<FlashMode>('auto');
  const [side, setSide] = useState<CameraSide>('back');
  const close = useIgnoreLateModalResults(visible, onRequestClose);

  return (
    <SheetWindow aria-label="相机" visible={visible} onBackPress={() => close()} style={styles.window}>
      <CameraScreen
        {...screen}
        flash={flash}
        side={side}
        onFlashChange={setFlash}
        onSideChange={setSide}
        onClose={close}
      />
    </SheetWindow>
  );
}

const styles = StyleSheet.create({
  window: { top: 0, backgroundColor: '#000' },
});
