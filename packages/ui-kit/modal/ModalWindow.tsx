import { useIsVisible } from '@pelloq/hooks';
import { getOS } from '@pelloq/platform/system';
import { useState } from 'react';
import { AccessibilityInfo, DeviceEventEmitter, Modal, StyleSheet, View } from 'react-native';
import { HideableView } from '../overlay/HideableView';
import { useDismissKeyboardOnOpen } from '../overlay/useDismissKeyboardOnOpen';
import { markTapAsAccidental } from '../presses';
import { ModalContent } from './ModalContent';
import { createModalQueue, ModalQueueContext, useCanModalOpen } from './modalQueue';
import { defaultModalLabel, type ModalWindowProps } from './modalWindowProps';

/** Native modal that is open as long as it is mounted. It is hidden while its screen isn't in front. */
export function ModalWindow({
  active = true,
  animationType = 'none',
  onBackPress,
  onShow,
  'aria-label': name = defaultModalLabel,
  children,
  ...window
}: ModalWindowProps) {
  const isShown = useCanModalOpen(useIsVisible());
  useDismissKeyboardOnOpen(isShown);
  const [hasOpened, setOpened] = useState(isShown);
  const [inner] = useState(createModalQueue);
  if (isShown && !hasOpened) setOpened(true);
  if (!hasOpened) return null;

  // Hides the modal instead of closing it, since reopening it would reset its inputs.
  return (
    <HideableView isHidden={!isShown} style={styles.place}>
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
        {/* While the modal is closing, presses are ignored: they are meant for the modal, not for the app behind it. */}
        <View collapsable={false} style={styles.content} pointerEvents={active ? 'box-none' : 'none'}>
          <ModalQueueContext value={inner}>
            <ModalContent active={active} onBackPress={onBackPress}>
              {children}
            </ModalContent>
          </ModalQueueContext>
        </View>
        {!active && (
          <View collapsable={false} onStartShouldSetResponder={markTapAsAccidental} style={StyleSheet.absoluteFill} />
        )}
      </Modal>
    </HideableView>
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
