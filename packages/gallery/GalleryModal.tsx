import { ModalWindow } from '@pelloq/ui-kit/modal';
import { GalleryPager } from './GalleryPager';
import type { GalleryViewProps } from './types';

export type GalleryModalProps = Omit<GalleryViewProps, 'autoFullScreen' | 'fullScreen' | 'style'> & {
  visible?: boolean;
};

/**
 * Full-screen viewer for pictures and videos. Calls `onRequestClose` when the user closes it; the parent then has to
 * clear `visible`.
 */
export function GalleryModal({ visible = false, data = [], onRequestClose, ...pager }: GalleryModalProps) {
  if (!visible || data.length === 0) return null;
  return (
    <ModalWindow aria-label="预览" animationType="fade" onBackPress={onRequestClose}>
      <GalleryPager {...pager} data={data} fullScreen onRequestClose={onRequestClose} />
    </ModalWindow>
  );
}
