import { getUserFacingErrorMessage } from '@pelloq/http/core';
import { ActionSheet } from '@pelloq/ui-kit/action-sheet';
import { Toast } from '@pelloq/ui-kit/toast';
import { type Ref, useImperativeHandle, useState } from 'react';
import { CameraLibraryModal, type CameraLibraryModalProps } from './album';
import { CameraModal, type CameraModalProps } from './camera';
import { pickFile } from './documents';
import { type GalleryFileType, markPickedFileForUpload, type PickerFileItem } from './picked-file';

export type MediaSources = {
  /** Whether the user can use the camera, the album or both. */
  addAction?: 'camera' | 'album' | 'all';
  /** "with" also offers documents; "only" offers nothing but documents. */
  withFile?: 'with' | 'only';
  /** Document types that the user can select. Defaults to all. */
  filterFileTypes?: GalleryFileType[];
  /** Title of the action sheet with camera, album and documents. */
  actionTitle?: string;
};

export type MediaLauncherHandle = {
  /** Opens an action sheet with the available sources (camera, album, documents). A single source opens directly. */
  open(): void;
  openSheet(): void;
  openFirst(): void;
  /** Hides the camera or the album. */
  close(): void;
};

export type MediaLauncherProps = MediaSources &
  Pick<CameraModalProps, 'assetType' | 'compressSize' | 'maxDur' | 'cameraMask'> &
  Pick<CameraLibraryModalProps, 'fileMaxSize' | 'maxCount'> & {
    ref?: Ref<MediaLauncherHandle>;
    /** Called with the files that the user has selected or taken. */
    onPicked: (files: PickerFileItem[]) => void;
    /** Called when the camera or the album closes, before `onPicked`. */
    onModalClose?: () => void;
    onCancel?: () => void;
  };

/**
 * Lets the user take a photo or video, or select files from the album or the document picker. Open it through `ref`.
 */
export function MediaLauncher({
  ref,
  addAction = 'all',
  withFile,
  filterFileTypes,
  actionTitle,
  assetType,
  compressSize,
  maxDur,
  cameraMask,
  fileMaxSize,
  maxCount,
  onPicked,
  onModalClose,
  onCancel,
}: MediaLauncherProps) {
  const [opened, setOpened] = useState<'camera' | 'album'>();

  const close = (files: PickerFileItem[]) => {
    setOpened(undefined);
    onModalClose?.();
    if (files.length > 0) onPicked(files.map(markPickedFileForUpload));
  };

  const pickDocument = () => {
    pickFile(filterFileTypes, assetType, fileMaxSize).then(
      file => onPicked([file]),
      () => {}, // The user has cancelled or has seen an error message.
    );
  };

  const media = [
    { name: 'camera', children: '拍摄', onPress: () => setOpened('camera') },
    { name: 'album', children: '从相册中选择', onPress: () => setOpened('album') },
  ];
  const sources = [
    ...media.filter(({ name }) => withFile !== 'only' && (addAction === 'all' || addAction === name)),
    ...(withFile ? [{ name: 'document', children: '选择文件', onPress: pickDocument }] : []),
  ];

  const openSheet = () =>
    ActionSheet.show({ title: actionTitle, actions: sources, cancelAction: { onPress: onCancel } });
  const openFirst = () => sources[0]?.onPress();

  useImperativeHandle(ref, () => ({
    open: sources.length === 1 ? openFirst : openSheet,
    openSheet,
    openFirst,
    close: () => setOpened(undefined),
  }));

  return (
    <>
      <CameraModal
        visible={opened === 'camera'}
        assetType={assetType}
        compressSize={compressSize}
        maxDur={maxDur}
        cameraMask={cameraMask}
        onRequestClose={shot => close(shot ? [{ ...shot, fromCamera: true }] : [])}
      />
      <CameraLibraryModal
        visible={opened === 'album'}
        assetType={assetType}
        compressSize={compressSize}
        maxDur={maxDur}
        fileMaxSize={fileMaxSize}
        maxCount={maxCount}
        onRequestClose={(picked = []) => close(picked)}
        onError={failure => Toast.warning(getUserFacingErrorMessage(failure))}
      />
    </>
  );
}
