import { useState } from 'react';
import { DatePickerModal, type DatePickerModalProps } from './DatePickerModal';

type ShowOptions = Partial<Omit<DatePickerModalProps, 'visible' | 'onRequestClose'>>;

/**
 * Controls a date picker that belongs to a screen. The screen has to render the result of `renderDatePickerModal()`.
 */
export function useDatePickerModal() {
  const [visible, setVisible] = useState(false);
  const [options, setOptions] = useState<ShowOptions>();
  const close = () => setVisible(false);

  return {
    show(next?: ShowOptions) {
      setOptions(next);
      setVisible(true);
    },
    close,
    renderDatePickerModal: () => (
      <DatePickerModal {...options} model={options?.model ?? 'date'} visible={visible} onRequestClose={close} />
    ),
  };
}
