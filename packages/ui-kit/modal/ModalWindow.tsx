import { useInSight } from '@pelloq/hooks';
import { getOS } from '@pelloq/platform/system';
import { useState } from 'react';
import { AccessibilityInfo, DeviceEventEmitter, Modal, StyleSheet, View } from 'react-native';
import { Hideable } from '../overlay/Hideable';
import { useClosedKeyboard } from '../overlay/useClosedKeyboard';
import { type ModalWindowProps, namelessWindow } from './modalWindowProps';
import { WindowContent } from './WindowContent';
import { createWindowQueue, useTurn, WindowQueueContext } from './windowQueue';

/** Native modal that is open as long as it is mounted. It is hidden while its screen isn't in front. */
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

  // Hides the modal instead of closing it, since reopening it would reset its inputs.
  return (
    <Hideable isHidden={!isShown} style={styles.place}>
      <Modal
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        {...window}
        // iOS ignores a modal that opens while another one is fading out.
        animationType={getOS() === 'ios' ? 'none' : animationType}
        onShow={event => {
          // Native modals have no accessibility label, and screen readers wouldn't read one set on a full-screen view.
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

/**
 * Forwards the back key to the regular handlers. Android only reports it to the modal, but a dialog on top of the
 * modal's content has to handle it first.
 */
function pressBackKey() {
  DeviceEventEmitter.emit('hardwareBackPress');
}
