import { useState } from 'react';
import { GalleryModal, type GalleryModalProps } from './GalleryModal';

type ShownGallery = Omit<GalleryModalProps, 'visible' | 'onRequestClose' | 'onItemPress'> & { onClose?: () => void };

/** A full-screen viewer of a screen, which draws `renderModal()`. A press on a picture closes it. */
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
