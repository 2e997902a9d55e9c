import { messageOf } from '@pelloq/http/core';
import { ActionSheet } from '@pelloq/ui-kit/action-sheet';
import { Toast } from '@pelloq/ui-kit/toast';
import { type Ref, useImperativeHandle, useState } from 'react';
import { CameraLibraryModal, type CameraLibraryModalProps } from './album';
import { CameraModal, type CameraModalProps } from './camera';
import { pickFile } from './documents';
import { type GalleryFileType, type PickerFileItem, toNewFile } from './picked-file';

export type MediaSources = {
  /** Which of shooting and picking from the album are offered. */
  addAction?: 'camera' | 'album' | 'all';
  /** Whether documents are offered as well, or nothing else. */
  withFile?: 'with' | 'only';
  /** The kinds of documents that are offered; all unless given. */
  filterFileTypes?: GalleryFileType[];
  /** Title of the sheet that offers the sources. */
  actionTitle?: string;
};

export type MediaLauncherHandle = {
  /** Offers the sources on a sheet; the only one opens at once. */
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
    /** Takes the new files of one pick or shot. */
    onPicked: (files: PickerFileItem[]) => void;
    /** Called when the camera or the album closes, before `onPicked`. */
    onModalClose?: () => void;
    onCancel?: () => void;
  };

/** Opens the camera, the album or the document picker, and hands over new files. */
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
    if (files.length > 0) onPicked(files.map(toNewFile));
  };

  const pickDocument = () => {
    pickFile(filterFileTypes, assetType, fileMaxSize).then(
      file => onPicked([file]),
      () => {}, // The user has cancelled or has been told why not.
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
        onError={failure => Toast.warning(messageOf(failure))}
      />
    </>
  );
}
