import type { GalleryItem, GalleryModalProps } from '@pelloq/gallery';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { useEntries } from '@pelloq/ui-kit/loading';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AddTile, FileTile, type FileTileProps } from '../file-tile';
import {
  IMAGE_PICKER_HIDDEN_MODAL,
  type ImagePickerModel,
  isPictureOrVideo,
  keyOf,
  type PickerFileItem,
} from '../picked-file';
import { type DownloadFile, galleryOf, useDocumentOpening, useGallery } from '../preview';
import { type Columns, fitColumns } from './fitColumns';
import { InputImageView, type InputImageViewHandle, type InputImageViewProps } from './InputImageView';
import { type CustomUpload, useAutoUpload } from './useAutoUpload';

export type ImageListPickerHandle = { hiddenGallery(): void };

type FileHandler = (file: PickerFileItem, index: number) => void;

export type ImageListPickerProps = Omit<InputImageViewProps, 'ref'> & {
  ref?: Ref<ImageListPickerHandle>;
  /** "check" shows the files only. */
  model?: ImagePickerModel;
  itemWidth?: number;
  itemHeight?: number;
  subjectHeight?: FileTileProps['subjectHeight'];
  style?: StyleProp<ViewStyle>;
  /** Style of the row of tiles, which wraps. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Whether a pressed tile dims. */
  checkDetailEnable?: boolean;
  /** The place, from 1 on, of the tile that offers "more" instead of its file. */
  maxNum?: number;
  onCheckMore?: () => void;
  customUpload?: CustomUpload;
  /** Takes a file whose upload goes on; without it nothing is uploaded. */
  onUpload?: FileHandler;
  allowDelete?: boolean;
  onDelete?: FileHandler;
  /** Fetches a stored document so that it can be shown. */
  downloadFile?: DownloadFile;
  /** What the gallery shows instead of the list's own pictures and videos. */
  detailDataSource?: GalleryItem[];
  onSaveImage?: GalleryModalProps['onSaveImage'];
  /** Text under the plus sign. */
  addTip?: string;
  /** Opens the only source of files at once, without a sheet. */
  skipActionSelect?: boolean;
  /** A press on a file offers to add one instead of showing it. */
  supportItemPressSwitch?: boolean;
  /** Asked before a file is shown; true means that the owner has done it. */
  onListItemClick?: (file: PickerFileItem, index: number) => boolean | undefined;
  onModalShow?: () => void;
  onModalHide?: () => void;
};

const noFiles: PickerFileItem[] = [];

/**
 * The attachments of a form. The list belongs to its owner, who takes every change: `useFileUpload` and `useUploadList`
 * are made for it.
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
  useEntries(canAdd && dataSource.length > 0);
  const shares = useAutoUpload({ dataSource, customUpload, onUpload });
  const gallery = useGallery({ onSaveImage, onClose: onModalHide });
  const openDocument = useDocumentOpening(downloadFile);

  useEmitter(IMAGE_PICKER_HIDDEN_MODAL, () => {
    gallery.hide();
    onModalHide?.();
  });
  useImperativeHandle(ref, () => ({ hiddenGallery: gallery.hide }));

  const add = (atOnce: boolean) => {
    onModalShow?.();
    if (atOnce) launcher.current?.openFistAction();
    else launcher.current?.openAction();
  };

  const showMedia = (file: PickerFileItem) => {
    if (detailDataSource) {
      const index = detailDataSource.findIndex(({ uri }) => uri === file.path || uri === file.url);
      gallery.show(detailDataSource, index);
    } else {
      const { items, index } = galleryOf(dataSource, file);
      gallery.show(items, index);
    }
  };

  const press = (file: PickerFileItem, index: number) => {
    if (onListItemClick?.(file, index)) return;
    if (supportItemPressSwitch) return add(false);
    if (isPictureOrVideo(file.type)) return showMedia(file);
    openDocument(file);
  };

  const stateOf = (file: PickerFileItem) => {
    if (file.status === 'error') return 'failed';
    const isWaiting = file.status === 'start' || file.status === 'uploading';
    return isWaiting ? 'waiting' : undefined;
  };
  const margin = (index: number) => ({ marginRight: (index + 1) % columns.count === 0 ? 0 : columns.gap });

  return (
    <View style={style}>
      <View
        style={[styles.tiles, containerStyle]}
        onLayout={({ nativeEvent }) => setColumns(last => fitColumns(nativeEvent.layout.width, itemWidth, last))}
      >
        {dataSource.map((file, index) => (
          <FileTile
            key={file.key ?? `${keyOf(file)}${index}`}
            file={file}
            width={itemWidth}
            height={itemHeight}
            subjectHeight={subjectHeight}
            state={stateOf(file) ?? (index + 1 === maxNum ? 'more' : undefined)}
            progress={shares[keyOf(file)]}
            dims={checkDetailEnable}
            style={margin(index)}
            onPress={() => (index + 1 === maxNum ? onCheckMore?.() : press(file, index))}
            onDelete={allowDelete ? () => onDelete?.(file, index) : undefined}
          />
        ))}
        {model === 'add' && dataSource.length < maxUploadNum && (
          <AddTile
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
