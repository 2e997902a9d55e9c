import type { GalleryItem, GalleryModalProps } from '@pelloq/gallery';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { useMarkScreenEditedWhile } from '@pelloq/ui-kit/loading';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AddFileTile, FileTile, type FileTileProps } from '../file-tile';
import {
  getFileKey,
  IMAGE_PICKER_HIDDEN_MODAL,
  type ImagePickerModel,
  isPictureOrVideo,
  type PickerFileItem,
} from '../picked-file';
import { type DownloadFile, getGalleryItems, useGallery, useOpenDocument } from '../preview';
import { type Columns, getTileLayout } from './getTileLayout';
import { InputImageView, type InputImageViewHandle, type InputImageViewProps } from './InputImageView';
import { type CustomUpload, useAutoUpload } from './useAutoUpload';

export type ImageListPickerHandle = { hiddenGallery(): void };

type FileHandler = (file: PickerFileItem, index: number) => void;

export type ImageListPickerProps = Omit<InputImageViewProps, 'ref'> & {
  ref?: Ref<ImageListPickerHandle>;
  /** "add" lets the user add files; "check" is read-only. */
  model?: ImagePickerModel;
  itemWidth?: number;
  itemHeight?: number;
  subjectHeight?: FileTileProps['subjectHeight'];
  style?: StyleProp<ViewStyle>;
  /** Style of the wrapping row that contains the tiles. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Whether a tile dims while it is pressed. */
  checkDetailEnable?: boolean;
  /**
   * Position (from 1) of the tile that is labeled "more". Pressing it calls `onCheckMore` instead of opening its file.
   */
  maxNum?: number;
  onCheckMore?: () => void;
  customUpload?: CustomUpload;
  /** Called when the upload status of a file changes. Without it, files aren't uploaded. */
  onUpload?: FileHandler;
  allowDelete?: boolean;
  onDelete?: FileHandler;
  /** Downloads an uploaded document before it is opened. Resolves with the local path. */
  downloadFile?: DownloadFile;
  /** Items for the full-screen gallery. Defaults to the pictures and videos of the list. */
  detailDataSource?: GalleryItem[];
  onSaveImage?: GalleryModalProps['onSaveImage'];
  /** Text under the plus icon. */
  addTip?: string;
  /** Opens the camera or album directly instead of an action sheet. Ignored if `addAction` is "all". */
  skipActionSelect?: boolean;
  /** Whether pressing a file opens the action sheet for adding files, instead of the pressed file. */
  supportItemPressSwitch?: boolean;
  /** Called when a file is pressed. Return true to prevent the default preview. */
  onListItemClick?: (file: PickerFileItem, index: number) => boolean | undefined;
  onModalShow?: () => void;
  onModalHide?: () => void;
};

const noFiles: PickerFileItem[] = [];

/**
 * Grid of a form's attachments. It is a controlled component: the parent keeps the list and updates it in the
 * callbacks. `useFileUpload` and `useUploadList` do this.
 */
export function ImageListPicker({
  ref,
  dataSource = noFiles,
  model = 'add',
  itemWidth = 79,
  itemHeight = 79,
  subjectHeight,
  style,
  containerStyle,
  checkDetailEnable = true,
  maxNum,
  onCheckMore,
  customUpload,
  onUpload,
  allowDelete = false,
  onDelete,
  downloadFile,
  detailDataSource,
  onSaveImage,
  addTip,
  skipActionSelect = false,
  supportItemPressSwitch = false,
  onListItemClick,
  onModalShow,
  onModalHide,
  ...input
}: ImageListPickerProps) {
  const { maxUploadNum = Number.POSITIVE_INFINITY, addAction = 'all' } = input;
  const canAdd = model === 'add' || supportItemPressSwitch;
  const launcher = useRef<InputImageViewHandle>(null);
  const [columns, setColumns] = useState<Columns>({ count: 5, gap: 0 });
  useMarkScreenEditedWhile(canAdd && dataSource.length > 0);
  const progressByKey = useAutoUpload({ dataSource, customUpload, onUpload });
  const gallery = useGallery({ onSaveImage, onClose: onModalHide });
  const openDocument = useOpenDocument(downloadFile);

  useEmitter(IMAGE_PICKER_HIDDEN_MODAL, () => {
    gallery.hide();
    onModalHide?.();
  });
  useImperativeHandle(ref, () => ({ hiddenGallery: gallery.hide }));

  const add = (skipSheet: boolean) => {
    onModalShow?.();
    if (skipSheet) launcher.current?.openFistAction();
    else launcher.current?.openAction();
  };

  const showMedia = (file: PickerFileItem) => {
    if (detailDataSource) {
      const index = detailDataSource.findIndex(({ uri }) => uri === file.path || uri === file.url);
      gallery.show(detailDataSource, index);
    } else {
      const { items, index } = getGalleryItems(dataSource, file);
      gallery.show(items, index);
    }
  };

  const press = (file: PickerFileItem, index: number) => {
    if (onListItemClick?.(file, index)) return;
    if (supportItemPressSwitch) return add(false);
    if (isPictureOrVideo(file.type)) return showMedia(file);
    openDocument(file);
  };

  const getTileState = (file: PickerFileItem) => {
    if (file.status === 'error') return 'failed';
    const isWaiting = file.status === 'start' || file.status === 'uploading';
    return isWaiting ? 'waiting' : undefined;
  };
  const margin = (index: number) => ({ marginRight: (index + 1) % columns.count === 0 ? 0 : columns.gap });

  return (
    <View style={style}>
      <View
        style={[styles.tiles, containerStyle]}
        onLayout={({ nativeEvent }) => setColumns(last => getTileLayout(nativeEvent.layout.width, itemWidth, last))}
      >
        {dataSource.map((file, index) => (
          <FileTile
            key={file.key ?? `${getFileKey(file)}${index}`}
            file={file}
            width={itemWidth}
            height={itemHeight}
            subjectHeight={subjectHeight}
            state={getTileState(file) ?? (index + 1 === maxNum ? 'more' : undefined)}
            progress={progressByKey[getFileKey(file)]}
            dims={checkDetailEnable}
            style={margin(index)}
            onPress={() => (index + 1 === maxNum ? onCheckMore?.() : press(file, index))}
            onDelete={allowDelete ? () => onDelete?.(file, index) : undefined}
          />
        ))}
        {model === 'add' && dataSource.length < maxUploadNum && (
          <AddFileTile
            width={itemWidth}
            height={itemHeight}
            tip={addTip}
            style={margin(dataSource.length)}
            onPress={() => add(skipActionSelect && addAction !== 'all')}
          />
        )}
      </View>
      {canAdd && <InputImageView {...input} ref={launcher} dataSource={dataSource} />}
      {gallery.gallery}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
});
