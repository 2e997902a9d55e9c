import { useEmitter } from '@pelloq/ui-kit/emitter';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { MediaLauncher, type MediaLauncherHandle, type MediaLauncherProps, type MediaSources } from '../media-launcher';
import { type AssetType, IMAGE_PICKER_HIDDEN_MODAL, type PickerFileItem } from '../picked-file';

export type InputImageViewHandle = {
  /** Offers the camera, the album and documents on a sheet. */
  openAction(): void;
  /** Opens the first of them at once. */
  openFistAction(): void;
};

export type InputImageViewProps = MediaSources &
  Pick<MediaLauncherProps, 'cameraMask'> & {
    ref?: Ref<InputImageViewHandle>;
    dataSource?: PickerFileItem[];
    /** Most files that the list may hold. */
    maxUploadNum?: number;
    sourceType?: AssetType;
    /** Size in KB above which pictures are compressed. */
    quality?: number;
    /** Longest video in seconds. */
    videoMaxDuration?: number;
    /** Largest video from the album and largest document, in KB. */
    fileMaxSize?: number;
    onAdd?: (file: PickerFileItem) => void;
    onActionSheetCancel?: () => void;
  };

/** Adds files to a list, one by one. */
export function InputImageView({
  ref,
  dataSource = [],
  maxUploadNum = Number.POSITIVE_INFINITY,
  sourceType = 'all',
  quality,
  videoMaxDuration,
  onAdd,
  onActionSheetCancel,
  ...sources
}: InputImageViewProps) {
  const launcher = useRef<MediaLauncherHandle>(null);
  const { emit } = useEmitter(IMAGE_PICKER_HIDDEN_MODAL, () => launcher.current?.close());

  useImperativeHandle(ref, () => ({
    openAction: () => launcher.current?.openSheet(),
    openFistAction: () => launcher.current?.openFirst(),
  }));

  return (
    <MediaLauncher
      {...sources}
      ref={launcher}
      assetType={sourceType}
      compressSize={quality}
      maxDur={videoMaxDuration}
      maxCount={Math.max(1, maxUploadNum - dataSource.length)}
      onPicked={files => {
        for (const file of files) onAdd?.(file);
      }}
      onModalClose={emit}
      onCancel={onActionSheetCancel}
    />
  );
}
