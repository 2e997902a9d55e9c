/*
 * Opens the document picker, checks the choice against the allowed types and the size limit, and
 * turns it into an entry marked for upload. The inner function picks, checks and shows the toast
 * for errors; the outer one then derives the type from the filename and builds the entry.
 */
import { getUserFacingErrorMessage } from '@pelloq/http/core';
import { pickDocument } from '@pelloq/platform/documents';
import { blockScreenUntil } from '@pelloq/records/open-after-request';
import { decodePath, getFullFilePath } from '@pelloq/transfer/file-path';
import { Toast } from '@pelloq/ui-kit/toast';
import {
  type AssetType,
  formatSizeLimit,
  type GalleryFileType,
  galleryTypeFromFilename,
  markPickedFileForUpload,
} from '../picked-file';
import { filterFileTypes2DocumentPickerType, isAllowedDocument } from './documentTypes';

/** Maximum file size in KB. */
const defaultMaxSize = 102400;

/**
 * Lets the user select one document. Rejects if the user cancels or the file isn't allowed; a toast has shown the
 * reason.
 */
export async function pickFile(
  filterFileTypes?: GalleryFileType[],
  assetType?: AssetType,
  maxSize: number = defaultMaxSize,
) {
  const document = await choose();
  // Thrown outside `choose`, so its catch block doesn't turn a cancellation into a toast.
  if (!document) throw new Error('取消选取');

  const { path, filename, size, mime } = document;
  const type = galleryTypeFromFilename(filename);
  // Only pictures and videos have their path passed through getFullFilePath; other files keep the
  // path as the picker returned it.
  const isMedia = type === 'image' || type === 'video';
  return markPickedFileForUpload({
    path: isMedia ? getFullFilePath(path) : path,
    decodePath: decodePath(path),
    size,
    filename,
    type,
    mime,
  });

  async function choose() {
    try {
      const chosen = await pickDocument(
        filterFileTypes2DocumentPickerType(filterFileTypes, assetType),
        blockScreenUntil,
      );
      if (!chosen) return undefined;
      if (!isAllowedDocument(chosen, filterFileTypes, assetType)) throw new Error('不支持该类型的文件');
      // The size is in bytes and the limit in KB: 5242880 / 1024 = 5120, which a limit of 5120
      // still accepts.
      if (chosen.size / 1024 > maxSize) throw new Error(`文件大于${formatSizeLimit(maxSize)}`);
      return chosen;
    } catch (failure) {
      // Both checks above throw inside the try, so their messages get here just like failures of
      // the picker. Without the rethrow, `choose` would resolve with undefined and the caller
      // would report a cancellation instead.
      if (failure instanceof Error) Toast.info(getUserFacingErrorMessage(failure));
      throw failure;
    }
  }
}
