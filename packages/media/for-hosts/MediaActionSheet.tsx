import { type Ref, useImperativeHandle, useRef } from 'react';
import { MediaLauncher, type MediaLauncherHandle, type MediaLauncherProps } from '../media-launcher';
import type { PickerFileItem } from '../picked-file';

export type MediaActionSheetHandle = {
  /** Lets the user choose between camera, album and documents. If only one is available, it opens directly. */
  openAction(): void;
};

export type MediaActionSheetProps = Omit<MediaLauncherProps, 'ref' | 'onPicked' | 'onModalClose' | 'onCancel'> & {
  ref?: Ref<MediaActionSheetHandle>;
  /** Called with the files that the user has selected. */
  onSelected?: (files: PickerFileItem[]) => void;
};

export function MediaActionSheet({ ref, onSelected, ...sources }: MediaActionSheetProps) {
  const launcher = useRef<MediaLauncherHandle>(null);
  useImperativeHandle(ref, () => ({ openAction: () => launcher.current?.open() }));

  return <MediaLauncher {...sources} ref={launcher} onPicked={files => onSelected?.(files)} />;
}
