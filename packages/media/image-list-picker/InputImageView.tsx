import { useEmitter } from '@pelloq/ui-kit/emitter';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { MediaLauncher, type MediaLauncherHandle, type MediaLauncherProps, type MediaSources } from '../media-launcher';
import { type AssetType, IMAGE_PICKER_HIDDEN_MODAL, type PickerFileItem } from '../picked-file';

export type InputImageViewHandle = {
  /** Opens an action sheet with camera, album and documents. */
  openAction(): void;
  /** Opens the first available source (camera, album or documents) without an action sheet. */
  openFistAction(): void;
};

export type InputImageViewProps = MediaSources &
  Pick<MediaLauncherProps, 'cameraMask'> & {
    ref?: Ref<InputImageViewHandle>;
    dataSource?: PickerFileItem[];
    /** Maximum number of files in the list. */
    maxUploadNum?: number;
    sourceType?: AssetType;
    /** Size in KB above which pictures are compressed. */
    quality?: number;
    /** Maximum duration of a video in seconds. */
    videoMaxDuration?: number;
    /** Maximum size of videos and documents in KB. Recordings from the camera aren't limited. */
    fileMaxSize?: number;
    onAdd?: (file: PickerFileItem) => void;
    onActionSheetCancel?: () => void;
  };

/** Lets the user select or take files. Calls `onAdd` once for each file. */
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
