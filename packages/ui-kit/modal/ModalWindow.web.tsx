import { useIsVisible } from '@pelloq/hooks';
import { useEffect, useEffectEvent, useRef } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';
import { VirtualizedListContextResetter } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';
import { useFocusTrap } from '../overlay/useFocusTrap';
import { markTapAsAccidental } from '../presses';
import { ModalContent } from './ModalContent';
import { defaultModalLabel, type ModalWindowProps } from './modalWindowProps';

/** Modal that is open as long as it is mounted. It is hidden while its screen isn't in front. */
export function ModalWindow({
  active = true,
  onBackPress,
  animationType,
  onShow,
  testID,
  'aria-label': name = defaultModalLabel,
  children,
}: ModalWindowProps) {
  const frame = useRef<HTMLDivElement>(null);
  const isInSight = useIsVisible();
  useFocusTrap(frame, isInSight);

  const open = useEffectEvent((element: HTMLDivElement) => {
    if (animationType === 'fade') element.animate?.({ opacity: [0, 1] }, 150);
    onShow?.({} as never);
  });
  useEffect(() => {
    if (frame.current) open(frame.current);
  }, []);

  return createPortal(
    // biome-ignore lint/a11y/useKeyWithClickEvents: only stops clicks from bubbling to a pressable parent
    <div
      ref={frame}
      role="dialog"
      aria-modal
      aria-label={name}
      tabIndex={-1}
      data-testid={testID}
      style={isInSight ? style : hidden}
      onClick={event => event.stopPropagation()}
    >
      {/* While the modal is closing, presses are ignored: they are meant for the modal, not for the page behind it. */}
      <div inert={!active} style={contentStyle}>
        <VirtualizedListContextResetter>
          <ModalContent active={active} onBackPress={onBackPress}>
            {children}
          </ModalContent>
        </VirtualizedListContextResetter>
      </div>
      {!active && <View onStartShouldSetResponder={markTapAsAccidental} style={StyleSheet.absoluteFill} />}
    </div>,
    document.body,
  );
}

const style = { position: 'fixed', inset: 0, display: 'flex', flexDirection: 'column' } as const;
const hidden = { display: 'none' };
const contentStyle = { position: 'relative', flex: 1, minHeight: 0, display: 'flex', flexDirection: 'column' } as const;
