/*
 * Shows a page's uploaded files and lets the user add, open and delete them. Finished files live
 * in the page state as `value`, while chosen files wait in the picker's list until their upload
 * succeeds and `storeUploaded` moves them over. The grid gets stored tiles first and waiting ones
 * after them, so an index below `files.length` means a stored file. Changes start from the current
 * state, not from the rendered `files`, which may be outdated.
 */
import { useApplicationContext } from '@pelloq/application';
import { formatFileSize } from '@pelloq/file-viewer/formatFileSize';
import { FilePreviewModal, type FilePreviewModalReference } from '@pelloq/file-viewer/preview';
import { FssClient } from '@pelloq/fss';
import { isUrl } from '@pelloq/low-code-core';
import { checkUploadFiles, useUploadList } from '@pelloq/media/file-upload';
import { ImageListPicker } from '@pelloq/media/image-list-picker';
import { galleryTypeFromFilename, type PickerFileItem } from '@pelloq/media/picked-file';
import { useOpenAfterRequest } from '@pelloq/records/open-after-request';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Toast } from '@pelloq/ui-kit/toast';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { storeElementValue, toDisplayText, toObjectList, toPositiveNumber } from '../element';
import { type FormElementProps, FormItem } from '../form/FormItem';
import { type FileValueItem, toFileItems } from './FileAttachment';
import { getFilenameExtension, getUploadFileName } from './formats';
import { useImageUrls } from './useImageUrls';

export type FileUploadProps = FormElementProps & {
  value?: FileValueItem[];
  appName?: string;
  appSecret?: string;
  /** Accepted file extensions, such as ".jpg,.pdf". */
  extension?: string;
  max?: unknown;
  /** Maximum file size in bytes. */
  maxSize?: unknown;
  showDesc?: boolean;
  uploadText?: unknown;
};

const imageExtensions = ['.jpg', '.jpeg', '.png', '.gif'];

export function FileUpload(props: FileUploadProps) {
  const { value, status = 'normal', extension, max, maxSize, showDesc, uploadText, style, ...item } = props;
  const { config } = useApplicationContext();
  const preview = useRef<FilePreviewModalReference>(null);
  const files = toFileItems(value);
  // Undefined means no limit. The picker gets this value divided by 1024, so 5242880 bytes become
  // 5120.
  const maxBytes = toPositiveNumber(maxSize);
  // Without an extension setting, three image formats apply. Spaces are trimmed, so ".png, .JPG"
  // gives ".png" and ".JPG".
  const formats = (toDisplayText(extension) || '.jpg,.jpeg,.png').split(',').map(format => format.trim());
  const kinds = formats.map(galleryTypeFromFilename);
  const imageFormats = formats.filter(format => imageExtensions.includes(format.toLowerCase()));

  const { appName = '', appSecret = '' } = props;
  const createClient = () => new FssClient({ appName, appSecret, env: config.env === 'development' ? 'qa' : 'prd' });
  // The URL expires after 180 seconds, so `open` requests a new one for each press instead of
  // using the tile's URL.
  const getFileUrl = async (filePath: string) =>
    (await createClient().getPreviewUrl({ filePath, extra: { expireInSecs: 180 } })).data.url;
  const imageUrls = useImageUrls(files, getFileUrl);

  /** Reads the current list of files from the state, since other uploads may have finished after the last render. */
  const readStored = () => toObjectList<FileValueItem>(props.util?.getValue(props.nodeData, 'value'));

  // The returned `ossKey` is what `storeUploaded` later saves as the file's key.
  const { picker, setDataSource } = useUploadList(async (file, transfer) => {
    const filename = getUploadFileName(formats, file) ?? '';
    const { data } = await createClient().upload({ file, filename, signal: transfer.signal });
    return { success: true, ossKey: data.filePath, filename };
  });

  const pendingFiles = picker.dataSource;
  const addPostCheck = props.util?.addPostCheck;
  // Registers the check again whenever the waiting files change, since the callback holds the list
  // of its own render. React runs whatever `addPostCheck` returns as the cleanup.
  useEffect(() => addPostCheck?.(() => checkUploadFiles(pendingFiles)), [addPostCheck, pendingFiles]);

  function add(file: PickerFileItem) {
    // Refuses a file before it enters the list; an accepted one gets its final name during the
    // upload.
    if (getUploadFileName(formats, file)) picker.onAdd(file);
    else Toast.info('不支持该类型的文件');
  }

  function storeUploaded(file: PickerFileItem) {
    // Files that haven't been uploaded successfully stay with the picker.
    if (file.status !== 'success' || !file.ossKey) return picker.onUpload(file);
    // Takes the file off the waiting list as it joins the state; otherwise it would appear twice.
    setDataSource(waiting => waiting.filter(({ key }) => key !== file.key));
    storeElementValue(props, [...readStored(), { key: file.ossKey, filename: file.filename ?? '' }]);
  }

  // `pressed` is an index into the combined grid, so anything past the stored files belongs to the
  // picker.
  function remove(file: PickerFileItem, pressed: number) {
    if (pressed >= files.length) return picker.onDelete(file);
    const stored = readStored();
    // Finds the deleted file by its key, since page code may have replaced the file objects since the last render.
    const sameKey = toFileItems(stored).flatMap(({ key }, index) => (key === files[pressed].key ? index : []));
    // With the keys a, b, a and `pressed` 2, one equal key comes before it, so entry 1 of the
    // positions [0, 2] gives 2. If the key is no longer stored, this is undefined and the filter
    // keeps all files.
    const deleted = sameKey[getPositionAmongEqualKeys(files, pressed)];
    storeElementValue(
      props,
      stored.filter((_, index) => index !== deleted),
    );
  }

  const open = useOpenAfterRequest(
    async ({ key }: FileValueItem) => (isUrl(key) ? key : getFileUrl(key)),
    (uri, { filename }) => preview.current?.show({ uri, type: getFilenameExtension(filename) }),
  );

  const tiles = files.map(
    ({ key, filename }, index): PickerFileItem => ({
      key: getTileKey(files, index),
      filename,
      type: galleryTypeFromFilename(filename),
      url: isUrl(key) ? key : imageUrls[key],
    }),
  );

  return (
    <FormItem {...item} status={status} labelPos="column" style={style}>
      <ImageListPicker
        {...picker}
        model={status === 'normal' ? 'add' : 'check'}
        dataSource={[...tiles, ...picker.dataSource]}
        maxUploadNum={toPositiveNumber(max)}
        addTip={toDisplayText(uploadText)}
        fileMaxSize={maxBytes && maxBytes / 1024}
        addAction="album"
        withFile={getFileOption(imageFormats.length, formats.length)}
        filterFileTypes={kinds.includes('unknown') ? undefined : kinds}
        sourceType={kinds.includes('video') ? 'all' : 'photo'}
        allowDelete={status === 'normal'}
        onAdd={add}
        onUpload={storeUploaded}
        onDelete={remove}
        onListItemClick={(_, index) => {
          // Returning false leaves waiting files to the grid's own handling.
          if (index < files.length) open(files[index]);
          return index < files.length;
        }}
      />
      {showDesc && (
        <Text style={styles.limits}>
          {`大小限制: ${maxBytes ? formatFileSize(maxBytes) : '无限制'}\n支持格式: ${formats.join(' ')}`}
        </Text>
      )}
      <FilePreviewModal ref={preview} />
    </FormItem>
  );
}

/**
 * Returns the React key of a file's tile. The key contains the number of files with the same storage key, so deleting
 * one of them remounts all of their tiles. Otherwise, the pressed tile could stay mounted and show another file.
 */
function getTileKey(files: FileValueItem[], index: number) {
  const { key } = files[index];
  const count = files.filter(file => file.key === key).length;
  // Two files with key a get "a 0 of 2" and "a 1 of 2". After one is deleted, the other becomes "a
  // 0 of 1", which matches neither.
  return `${key} ${getPositionAmongEqualKeys(files, index)} of ${count}`;
}

/** Counts the files before this one that have the same storage key. */
const getPositionAmongEqualKeys = (files: FileValueItem[], index: number) =>
  files.slice(0, index).filter(({ key }) => key === files[index].key).length;

/** Returns whether the picker also offers documents ("with"), only documents ("only") or no documents. */
function getFileOption(imageFormatCount: number, formatCount: number) {
  // ".pdf" gives "only", ".jpg,.pdf" gives "with" (1 < 2), and the three default formats give
  // undefined (3 of 3).
  if (imageFormatCount === 0) return 'only';
  return imageFormatCount < formatCount ? 'with' : undefined;
}

const styles = StyleSheet.create({
  limits: { marginTop: 8, fontSize: 12, lineHeight: 18, color: Palette.Text.Subordinate },
});
