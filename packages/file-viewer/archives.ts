import { Alert } from '@pelloq/platform/alert';
import { cacheDirectory, deleteFile, digestFile, exists, makeDirectory, writeTextFile } from '@pelloq/platform/files';

const DECOMPRESS_DIR = `${cacheDirectory()}/file_viewer/decompress`;

const getMarkerPath = (directory: string) => `${directory}.done`;

/** Returns the cache directory for an archive's content. It is always empty, because archives aren't unpacked yet. */
export async function getArchiveContentDirectory(archive: string) {
  const directory = `${DECOMPRESS_DIR}/${await digestFile(archive, 'MD5')}`;
  if (await exists(directory)) return directory;

  await deleteFile(getMarkerPath(directory));
  await makeDirectory(directory);
  return directory;
}

/**
 * Tells the user, once per archive, that archives can't be unpacked. Does nothing if `directory` doesn't belong to an
 * archive.
 */
export async function showUnsupportedArchiveAlert(directory: string) {
  const marker = getMarkerPath(directory);
  if (!directory.startsWith(DECOMPRESS_DIR) || (await exists(marker))) return;
  Alert.alert('提示', '暂不支持解压');
  await writeTextFile(marker, '');
}
