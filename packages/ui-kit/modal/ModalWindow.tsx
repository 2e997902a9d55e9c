import { DeviceEventEmitter, Modal } from 'react-native';
import type { ModalWindowProps } from './modalWindowProps';
import { WindowContent } from './WindowContent';

/** A window above the app, open as long as it is mounted. */
export function ModalWindow({ active, onBackPress, children, ...window }: ModalWindowProps) {
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      {...window}
      onRequestClose={pressBackKey}
    >
      <WindowContent active={active} onBackPress={onBackPress}>
        {children}
      </WindowContent>
    </Modal>
  );
}

/** The system tells only the window of the back key; a dialog above its content must be asked first. */
function pressBackKey() {
  DeviceEventEmitter.emit('hardwareBackPress');
}
