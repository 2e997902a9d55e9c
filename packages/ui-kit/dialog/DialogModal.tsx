/*
 * Shows a dialog in a modal window for as long as the caller keeps `visible` true. Pressing a
 * dialog button runs `option.onDismiss`, not `onRequestClose`, so a caller has to clear `visible`
 * in both.
 */
import { ModalWindow } from '../modal';
import { Backdrop } from '../overlay/Backdrop';
import { Palette } from '../theme';
import { CenteredDialogLayout } from './CenteredDialogLayout';
import { type DialogOptions, DialogView, getDialogLabel } from './DialogView';

export type DialogModalProps = DialogOptions & {
  visible: boolean;
  /** Called after the back key or, if the dialog is cancelable, after a press on the backdrop. */
  onRequestClose?: () => void;
};

export function DialogModal({ visible, onRequestClose, ...options }: DialogModalProps) {
  // Unmounts the dialog, so state kept by its message starts afresh the next time.
  if (!visible) return null;

  // Only an explicit false counts; leaving `cancelable` out keeps the backdrop pressable.
  const isCancelable = options.option?.cancelable !== false;
  return (
    <ModalWindow aria-label={getDialogLabel(options)} animationType="fade" onBackPress={onRequestClose}>
      <Backdrop color={Palette.Ribs.Mask} opacity={1} onPress={isCancelable ? onRequestClose : undefined} />
      <CenteredDialogLayout>
        <DialogView {...options} />
      </CenteredDialogLayout>
    </ModalWindow>
  );
}
