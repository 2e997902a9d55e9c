import { useState } from 'react';
import { ActionSheetModal, type ActionSheetModalProps } from './ActionSheetModal';
import type { ActionSheetOptions } from './ActionSheetView';

/** Controls an action sheet that belongs to a screen. The screen has to render the result of `renderModal()`. */
export function useActionSheetModal(ownProps?: Partial<ActionSheetModalProps>) {
  const [visible, setVisible] = useState(false);
  const [options, setOptions] = useState<ActionSheetOptions>();
  const close = () => setVisible(false);

  return {
    show: (next?: ActionSheetOptions) => {
      setOptions(next);
      setVisible(true);
    },
    close,
    /** Options passed to the hook override those passed to `show`. */
    renderModal: () => <ActionSheetModal {...options} {...ownProps} visible={visible} option={{ onDismiss: close }} />,
  };
}
