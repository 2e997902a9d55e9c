import { useInSight } from '@pelloq/hooks';
import { getOS } from '@pelloq/platform/system';
import { useState } from 'react';
import { AccessibilityInfo, DeviceEventEmitter, Modal, StyleSheet, View } from 'react-native';
import { Hideable } from '../overlay/Hideable';
import { useClosedKeyboard } from '../overlay/useClosedKeyboard';
import { type ModalWindowProps, namelessWindow } from './modalWindowProps';
import { WindowContent } from './WindowContent';
import { createWindowQueue, useTurn, WindowQueueContext } from './windowQueue';

/** A window above the app, open as long as it is mounted, and in sight while its screen is in front. */
export function ModalWindow({
  active = true,
  animationType = 'none',
  onBackPress,
  onShow,
  'aria-label': name = namelessWindow,
  children,
  ...window
}: ModalWindowProps) {
  const isShown = useTurn(useInSight());
  useClosedKeyboard(isShown);
  const [hasOpened, setOpened] = useState(isShown);
  const [inner] = useState(createWindowQueue);
  if (isShown && !hasOpened) setOpened(true);
  if (!hasOpened) return null;

  // A window that is closed and opened again would have lost what was entered.
  return (
    <Hideable isHidden={!isShown} style={styles.place}>
      <Modal
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        {...window}
        // While one window fades out, iOS drops the next.
        animationType={getOS() === 'ios' ? 'none' : animationType}
        onShow={event => {
          // A phone's window has no name, and a label on what fills it would not be read out.
          AccessibilityInfo.announceForAccessibilityWithOptions(name, { queue: true });
          onShow?.(event);
        }}
        onRequestClose={pressBackKey}
      >
        {/* On its way out it takes no more presses, nor does the app behind: they were meant for what closes. */}
        <View collapsable={false} style={styles.content} pointerEvents={active ? 'box-none' : 'none'}>
          <WindowQueueContext value={inner}>
            <WindowContent active={active} onBackPress={onBackPress}>
              {children}
            </WindowContent>
          </WindowQueueContext>
        </View>
      </Modal>
    </Hideable>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', width: 1, height: 1 },
  content: { flex: 1 },
});

/** The system tells only the window of the back key; a dialog above its content must be asked first. */
function pressBackKey() {
  DeviceEventEmitter.emit('hardwareBackPress');
}
