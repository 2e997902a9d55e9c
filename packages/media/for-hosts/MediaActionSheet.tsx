import { type Ref, useImperativeHandle, useRef } from 'react';
import { MediaLauncher, type MediaLauncherHandle, type MediaLauncherProps } from '../media-launcher';
import type { PickerFileItem } from '../picked-file';

export type MediaActionSheetHandle = {
  /** Offers the camera, the album and documents; the only one of them opens at once. */
  openAction(): void;
};

export type MediaActionSheetProps = Omit<MediaLauncherProps, 'ref' | 'onPicked' | 'onModalClose' | 'onCancel'> & {
  ref?: Ref<MediaActionSheetHandle>;
  /** Takes the new files of one pick. */
  onSelected?: (files: PickerFileItem[]) => void;
};

export function MediaActionSheet({ ref, onSelected, ...sources }: MediaActionSheetProps) {
  const launcher = useRef<MediaLauncherHandle>(null);
  useImperativeHandle(ref, () => ({ openAction: () => launcher.current?.open() }));

  return <MediaLauncher {...sources} ref={launcher} onPicked={files => onSelected?.(files)} />;
}
