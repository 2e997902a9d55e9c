import { useState } from 'react';
import { ActionSheetModal, type ActionSheetModalProps } from './ActionSheetModal';
import type { ActionSheetOptions } from './ActionSheetView';

/** A sheet that belongs to its screen, which places `renderModal()` in its tree. */
export function useActionSheetModal(own?: Partial<ActionSheetModalProps>) {
  const [visible, setVisible] = useState(false);
  const [options, setOptions] = useState<ActionSheetOptions>();
  const close = () => setVisible(false);

  return {
    show: (next?: ActionSheetOptions) => {
      setOptions(next);
      setVisible(true);
    },
    close,
    /** What the hook was given wins over the options of `show`. */
    renderModal: () => <ActionSheetModal {...options} {...own} visible={visible} option={{ onDismiss: close }} />,
  };
}
