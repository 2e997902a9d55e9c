import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, View } from 'react-native';
import { measureInWindow } from '../../measure';
import { ModalWindow } from '../../modal';
import { Backdrop } from '../../overlay/Backdrop';
import { Bubble, type BubbleProps } from './Bubble';

export type PopoverProps = Omit<BubbleProps, 'target'> & {
  visible?: boolean;
  /** What a screen reader calls the bubble. */
  'aria-label'?: string;
  /** A press beside the bubble or the back key; the owner closes it. */
  onRequestClose?: () => void;
  /** The element that the bubble belongs to, drawn in place. */
  trigger?: ReactNode;
};

/** A bubble above the app that points at its trigger. */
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
