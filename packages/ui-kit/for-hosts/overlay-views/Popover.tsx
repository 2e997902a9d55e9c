import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, View } from 'react-native';
import { measureInWindow } from '../../measure';
import { ModalWindow } from '../../modal';
import { Backdrop } from '../../overlay/Backdrop';
import { Bubble, type BubbleProps } from './Bubble';

export type PopoverProps = Omit<BubbleProps, 'target'> & {
  visible?: boolean;
  /** Accessibility label of the bubble. */
  'aria-label'?: string;
  /** Called after the back key or a press outside the bubble. The caller has to close the bubble. */
  onRequestClose?: () => void;
  /** Element that the bubble points at. It is rendered in place. */
  trigger?: ReactNode;
};

/** Bubble on top of the app that points at its trigger. */
export function Popover({ visible = false, 'aria-label': name, onRequestClose, trigger, ...bubble }: PopoverProps) {
  const anchor = useRef<View>(null);
  const [target, setTarget] = useState<LayoutRectangle>();

  useEffect(() => {
    if (!visible || !anchor.current) return;
    measureInWindow(anchor.current, (x, y, width, height) => setTarget({ x, y, width, height }));
    return () => setTarget(undefined);
  }, [visible]);

  return (
    <>
      <View ref={anchor} collapsable={false}>
        {trigger}
      </View>
      {visible && target && (
        <ModalWindow aria-label={name} onBackPress={onRequestClose}>
          <Backdrop color="transparent" opacity={1} onPress={onRequestClose} />
          <Bubble {...bubble} target={target} />
        </ModalWindow>
      )}
    </>
  );
}
