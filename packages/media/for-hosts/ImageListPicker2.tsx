/*
 * Shows attachments as tiles and lets the user preview, delete and add them. The parent owns the
 * list, and changes go through functional updates of `setDataSource`, so edits made during an
 * upload aren't overwritten. Files from the action sheet pass through `add` and, if `uploadFile`
 * is set, through `upload`, which appends them as uploading, waits for the whole batch and writes
 * the outcome back by key.
 */
import type { GalleryModalProps } from '@pelloq/gallery';
import { type Dispatch, type SetStateAction, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AddFileTile, FileTile, type FileTileState } from '../file-tile';
import {
  getFileKey,
  type ImagePickerModel,
  isPictureOrVideo,
  type PickerFileItem,
  type UploadStatus,
} from '../picked-file';
import { type DownloadFile, getGalleryItems, useGallery, useOpenDocument } from '../preview';
import { MediaActionSheet, type MediaActionSheetHandle, type MediaActionSheetProps } from './MediaActionSheet';

/**
 * The omitted props are set by the component itself. `maxCount` stays, but here it limits the
 * whole list rather than one selection.
 */
export type ImageListPicker2Props = Omit<MediaActionSheetProps, 'ref' | 'compressSize' | 'onSelected'> &
  Pick<GalleryModalProps, 'onSaveImage' | 'allowSaveImage'> & {
    dataSource?: PickerFileItem[];
    setDataSource?: Dispatch<SetStateAction<PickerFileItem[]>>;
    model?: ImagePickerModel;
    itemWidth?: number;
    itemHeight?: number;
    style?: StyleProp<ViewStyle>;
    itemStyle?: StyleProp<ViewStyle>;
    /** Size in KB above which pictures are compressed. */
    quality?: number;
    /** Uploads the selected files and resolves with their URLs in the same order. */
    uploadFile?: (paths: string[]) => Promise<string[]>;
    downloadFile?: DownloadFile;
    allowDelete?: boolean;
    addTip?: string;
    onDelete?: (file: PickerFileItem, index: number) => void;
    onAdd?: (file: PickerFileItem) => void;
    /** Called when a file is pressed. Return true to prevent the default preview. */
    onListItemClick?: (file: PickerFileItem, index: number) => boolean | undefined;
  };

/**
 * A status without an entry, such as 'success', gives no overlay, and the tile can be pressed.
 */
const states: Partial<Record<UploadStatus, FileTileState>> = { uploading: 'waiting', error: 'failed' };

/**
 * Grid of attachments that updates its list through `setDataSource` and uploads all files selected together in one
 * call.
 */
export function ImageListPicker2({
  dataSource = [],
  setDataSource,
  model = 'add',
  itemWidth = 70,
  itemHeight = 70,
  style,
  itemStyle,
  maxCount = 1,
  quality = 300,
  uploadFile,
  downloadFile,
  allowDelete = false,
  addTip,
  onDelete,
  onAdd,
  onListItemClick,
  onSaveImage,
  allowSaveImage,
  ...sources
}: ImageListPicker2Props) {
  const sheet = useRef<MediaActionSheetHandle>(null);
  const { show, gallery } = useGallery({ onSaveImage, allowSaveImage });
  const openDocument = useOpenDocument(downloadFile);
  // A single running upload hides the delete button on all tiles, not just on its own.
  const canDelete = allowDelete && !dataSource.some(({ status }) => status === 'uploading');

  const press = (file: PickerFileItem, index: number) => {
    if (onListItemClick?.(file, index)) return;
    if (!isPictureOrVideo(file.type)) return openDocument(file);
    const { items, index: first } = getGalleryItems(dataSource, file);
    show(items, first);
  };

  const remove = (deleted: PickerFileItem, index: number) => {
    setDataSource?.(files => files.filter(file => getFileKey(file) !== getFileKey(deleted)));
    onDelete?.(deleted, index);
  };

  // Handles its own failures: if `store` rejects, the files stay in the list as failed and the
  // caller continues normally.
  const upload = async (picked: PickerFileItem[], store: (paths: string[]) => Promise<string[]>) => {
    // Changes only files of this batch. `place` is the position in `picked`, not in the list,
    // because the URLs follow the order of `picked`: with the list x, a, b and the selection a, b,
    // file b has list index 2 but place 1 and gets urls[1]. A file that has left the list in the
    // meantime isn't added again.
    const updatePicked = (change: (place: number) => Partial<PickerFileItem>) =>
      setDataSource?.(files =>
        files.map(file => {
          const place = picked.findIndex(({ key }) => key === file.key);
          return place < 0 ? file : { ...file, ...change(place) };
        }),
      );

    // Has to run before `store` is called, so that the tiles show the upload and the later updates
    // find their entries.
    setDataSource?.(files => [...files, ...picked.map(file => ({ ...file, status: 'uploading' as const }))]);
    try {
      const urls = await store(picked.map(({ path = '' }) => path));
      updatePicked(place => ({ url: urls[place], status: 'success' }));
    } catch {
      // The batch has one shared promise, so a rejection marks all of its files as failed.
      updatePicked(() => ({ status: 'error' }));
    }
  };

  const add = async (picked: PickerFileItem[]) => {
    // Because this waits for the upload, `onAdd` is called only after the batch has ended, even if
    // it failed. It receives the files as they were picked, without the URL or the new status.
    if (uploadFile) await upload(picked, uploadFile);
    else setDataSource?.(files => [...files, ...picked]);
    for (const file of picked) onAdd?.(file);
  };

  // The add tile disappears once the list reaches `maxCount`. With a `maxCount` of 9 and 7 files,
  // the sheet gets a limit of 2; the lower bound of 1 keeps that limit positive when the list is
  // full.
  return (
    <View style={[styles.grid, style]}>
      {dataSource.map((file, index) => (
        <FileTile
          key={getFileKey(file)}
          file={file}
          width={itemWidth}
          height={itemHeight}
          state={file.status && states[file.status]}
          style={itemStyle}
          onPress={() => press(file, index)}
          onDelete={canDelete ? () => remove(file, index) : undefined}
        />
      ))}
      {model === 'add' && maxCount > dataSource.length && (
        <AddFileTile
          width={itemWidth}
          height={itemHeight}
          tip={addTip}
          style={itemStyle}
          onPress={() => sheet.current?.openAction()}
        />
      )}
      <MediaActionSheet
        {...sources}
        ref={sheet}
        compressSize={quality}
        maxCount={Math.max(1, maxCount - dataSource.length)}
        onSelected={add}
      />
      {gallery}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 10 },
});
