import { ModalWindow } from '../modal';
import { Backdrop } from '../overlay/Backdrop';
import { Palette } from '../theme';
import { DialogPlace } from './DialogPlace';
import { type DialogOptions, DialogView, dialogName } from './DialogView';

export type DialogModalProps = DialogOptions & {
  visible: boolean;
  /** Called after the back key or, if the dialog is cancelable, after a press on the backdrop. */
  onRequestClose?: () => void;
};

export function DialogModal({ visible, onRequestClose, ...options }: DialogModalProps) {
  if (!visible) return null;

  const isCancelable = options.option?.cancelable !== false;
  return (
    <ModalWindow aria-label={dialogName(options)} animationType="fade" onBackPress={onRequestClose}>
      <Backdrop color={Palette.Ribs.Mask} opacity={1} onPress={isCancelable ? onRequestClose : undefined} />
      <DialogPlace>
        <DialogView {...options} />
      </DialogPlace>
    </ModalWindow>
  );
}
