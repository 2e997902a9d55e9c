import type { GalleryItem, GalleryModalProps } from '@pelloq/gallery';
import { Toast } from '@pelloq/ui-kit/toast';
import { type ComponentType, useState } from 'react';
import { getFileDisplayUri, isPictureOrVideo, type PickerFileItem } from '../picked-file';

type GalleryOptions = Pick<GalleryModalProps, 'onSaveImage' | 'allowSaveImage'> & { onClose?: () => void };

const loadGallery = () => import('@pelloq/gallery');

/**
 * Controls a full-screen picture viewer, whose code loads on first use. The screen must render the returned `gallery`.
 */
export function useGallery({ onClose, ...options }: GalleryOptions = {}) {
  const [Loaded, setLoaded] = useState<ComponentType<GalleryModalProps>>();
  const [shown, setShown] = useState({ data: [] as GalleryItem[], initialIndex: 0, visible: false });

  const hide = () => setShown(last => ({ ...last, visible: false }));
  const close = () => {
    hide();
    onClose?.();
  };

  async function show(data: GalleryItem[], initialIndex = 0) {
    try {
      const { GalleryModal } = await loadGallery();
      setLoaded(() => GalleryModal);
      setShown({ data, initialIndex: Math.max(0, initialIndex), visible: true });
    } catch {
      Toast.info('预览失败');
    }
  }

  return {
    show,
    hide,
    gallery: Loaded && <Loaded {...options} {...shown} onRequestClose={close} />,
  };
}

export const toGalleryItem = (file: PickerFileItem): GalleryItem => ({
  uri: getFileDisplayUri(file) ?? '',
  type: file.type === 'video' ? 'video' : 'image',
});

/** Returns the pictures and videos among the files as gallery items, and the index of the one to show first. */
export function getGalleryItems(files: PickerFileItem[], first: PickerFileItem) {
  const shown = files.filter(({ type }) => isPictureOrVideo(type));
  return { items: shown.map(toGalleryItem), index: shown.indexOf(first) };
}
