import { useState } from 'react';
import { DialogModal } from './DialogModal';
import type { DialogOptions } from './DialogView';

/** A dialog that belongs to its screen, which places `renderDialogModal()` in its tree. */
export function useDialogModal(defaults?: DialogOptions) {
  const [visible, setVisible] = useState(false);
  const [shown, setShown] = useState<DialogOptions>();
  const options = shown ?? defaults;
  const close = () => setVisible(false);

  return {
    /** Options given here take the place of the hook's own as a whole. */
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
