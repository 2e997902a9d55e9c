import { useState } from 'react';
import { DialogModal } from './DialogModal';
import type { DialogOptions } from './DialogView';

/** Controls a dialog that belongs to a screen. The screen has to render the result of `renderDialogModal()`. */
export function useDialogModal(defaults?: DialogOptions) {
  const [visible, setVisible] = useState(false);
  const [shown, setShown] = useState<DialogOptions>();
  const options = shown ?? defaults;
  const close = () => setVisible(false);

  return {
    /** Shows the dialog. Options passed here replace all options of the hook. */
    show: (next?: DialogOptions) => {
      setShown(next);
      setVisible(true);
    },
    close,
    renderDialogModal: () => (
      <DialogModal
        {...options}
        option={{ ...options?.option, onDismiss: close }}
        visible={visible}
        onRequestClose={close}
      />
    ),
  };
}
