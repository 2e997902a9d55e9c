import { useState } from 'react';
import { GalleryModal, type GalleryModalProps } from './GalleryModal';

type ShownGallery = Omit<GalleryModalProps, 'visible' | 'onRequestClose' | 'onItemPress'> & { onClose?: () => void };

/**
 * Controls a full-screen picture viewer. The screen must render `renderModal()`. Pressing a picture closes the viewer.
 */
export function useGalleryModal() {
  const [shown, setShown] = useState<ShownGallery>();

  function close() {
    setShown(undefined);
    shown?.onClose?.();
  }

  return {
    show: setShown as (gallery: ShownGallery) => void,
    close,
    renderModal: () => <GalleryModal {...shown} visible={shown !== undefined} onRequestClose={close} />,
  };
}
