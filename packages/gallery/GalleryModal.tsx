import { ModalWindow } from '@pelloq/ui-kit/modal';
import { Pager } from './Pager';
import type { GalleryViewProps } from './types';

export type GalleryModalProps = Omit<GalleryViewProps, 'autoFullScreen' | 'fullScreen' | 'style'> & {
  visible?: boolean;
};

/** The full-screen viewer. It asks its owner to clear `visible`, whatever the user closes it with. */
export function GalleryModal({ visible = false, data = [], onRequestClose, ...pager }: GalleryModalProps) {
  if (!visible || data.length === 0) return null;
  return (
    <ModalWindow aria-label="预览" animationType="fade" onBackPress={onRequestClose}>
      <Pager {...pager} data={data} fullScreen onRequestClose={onRequestClose} />
    </ModalWindow>
  );
}
