import { type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';
import { isTopOrBottom, Sheet, type Side } from '../overlay/Sheet';
import { createLinearAnimationFactory, useModalAnimation } from '../overlay/useModalAnimation';
import { Palette } from '../theme/palette';
import { ModalWindow } from './ModalWindow';
import type { ModalWindowProps } from './modalWindowProps';

export type SheetWindowProps = Omit<ModalWindowProps, 'style'> & {
  visible: boolean;
  side?: Side;
  /** Duration of the opening animation in milliseconds. */
  openTime?: number;
  /** Duration of the closing animation in milliseconds. Defaults to `openTime`. */
  closeTime?: number;
  /** Opacity of the dark layer behind the panel. Set it to 0 together with `visible` to hide the layer immediately. */
  backdropOpacity?: number;
  onBackdropPress?: () => void;
  openListener?: () => void;
  /** Called after the modal has closed. */
  closeListener?: () => void;
  /** Style of the panel. */
  style?: StyleProp<ViewStyle>;
  testIDs?: { contentView?: string; closeBackground?: string };
};

/**
 * Modal with a panel that slides in from one side. It never closes itself: the back key and a press on the backdrop
 * only call their handlers.
 */
export function SheetWindow({
  visible,
  side = 'bottom',
  openTime = 300,
  closeTime = openTime,
  backdropOpacity = 1,
  onBackdropPress,
  openListener,
  closeListener,
  style,
  testIDs,
  children,
  ...window
}: SheetWindowProps) {
  const { width, height } = useWindowDimensions();
  const { phase, progress } = useModalAnimation({
    visible,
    motion: createLinearAnimationFactory(openTime, closeTime),
    openListener,
    closeListener,
  });
  if (phase === 'closed') return null;

  return (
    <ModalWindow {...window} active={visible}>
      <Sheet
        side={side}
        progress={progress}
        distance={isTopOrBottom(side) ? height : width}
        backdrop={{
          color: Palette.Ribs.Mask,
          opacity: backdropOpacity,
          onPress: visible ? onBackdropPress : undefined,
          testID: testIDs?.closeBackground,
        }}
        style={style}
        testID={testIDs?.contentView}
      >
        {children}
      </Sheet>
    </ModalWindow>
  );
}
