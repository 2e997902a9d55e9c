/*
 * Shows a `CascaderView` in a modal labelled with the view's title. Props other than `visible` go
 * to the view, whose `onRequestClose` also handles the modal's close requests.
 */
import { Modal } from '../../modal';
import { sheetCornerRadius } from '../../titled-sheet';
import { CascaderView, type CascaderViewProps } from './CascaderView';

export type CascaderModalProps = CascaderViewProps & {
  visible?: boolean;
};

export function CascaderModal({ visible, ...view }: CascaderModalProps) {
  return (
    <Modal
      aria-label={view.title}
      visible={visible}
      borderRadius={sheetCornerRadius}
      onRequestClose={() => view.onRequestClose?.()}
    >
      <CascaderView {...view} />
    </Modal>
  );
}
