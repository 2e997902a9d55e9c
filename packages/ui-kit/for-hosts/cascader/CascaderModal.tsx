import { Modal } from '../../modal';
import { sheetRadius } from '../../titled-sheet';
import { CascaderView, type CascaderViewProps } from './CascaderView';

export type CascaderModalProps = CascaderViewProps & {
  visible?: boolean;
};

export function CascaderModal({ visible, ...view }: CascaderModalProps) {
  return (
    <Modal
      aria-label={view.title}
      visible={visible}
      borderRadius={sheetRadius}
      onRequestClose={() => view.onRequestClose?.()}
    >
      <CascaderView {...view} />
    </Modal>
  );
}
