import { Modal } from '../../modal';
import { sheetCornerRadius, TitledSheet } from '../../titled-sheet';
import { Calendar, type CalendarProps } from './Calendar';

export type CalendarModalProps = CalendarProps & {
  visible?: boolean;
  onRequestClose?: () => void;
  title?: string;
  hiddenClose?: boolean;
  /** Minimum height of the sheet. On wide screens, the sheet is higher if the months need more space. */
  height?: number;
};

export function CalendarModal({
  visible,
  onRequestClose,
  title,
  hiddenClose,
  height = 500,
  ...calendar
}: CalendarModalProps) {
  return (
    <Modal
      aria-label={title}
      visible={visible}
      borderRadius={sheetCornerRadius}
      onRequestClose={() => onRequestClose?.()}
    >
      <TitledSheet
        title={title}
        hiddenClose={hiddenClose}
        onClose={onRequestClose}
        style={{ minHeight: height, paddingBottom: 20 }}
      >
        <Calendar {...calendar} />
      </TitledSheet>
    </Modal>
  );
}
