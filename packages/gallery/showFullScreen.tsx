import { Overlay } from '@pelloq/ui-kit/overlay';
import { GalleryModal, type GalleryModalProps } from './GalleryModal';

/** Opens the full-screen viewer, also from code outside a component. Resolves when the user closes it. */
async function showFullScreen(props: Omit<GalleryModalProps, 'visible' | 'onRequestClose'>) {
  if (!props.data?.length) return;
  await new Promise<void>(resolve => {
    const close = () => {
      Overlay.hide(key);
      resolve();
    };
    const key = Overlay.show(<GalleryModal {...props} visible onRequestClose={close} />);
  });
}

export const Gallery = { showFullScreen };
