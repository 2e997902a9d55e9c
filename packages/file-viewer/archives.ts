import { Alert } from '@pelloq/platform/alert';
import { cacheDirectory, deleteFile, digestFile, exists, makeDirectory, writeText } from '@pelloq/platform/files';

const DECOMPRESS_DIR = `${cacheDirectory()}/file_viewer/decompress`;

const markerOf = (directory: string) => `${directory}.done`;

/** The directory that stands for an archive. Archives aren't unpacked, so it is empty. */
export async function directoryOfArchive(archive: string) {
  const directory = `${DECOMPRESS_DIR}/${await digestFile(archive, 'MD5')}`;
  if (await exists(directory)) return directory;

  await deleteFile(markerOf(directory));
  await makeDirectory(directory);
  return directory;
}

/** Tells the user why that of an archive is empty, once for each. */
export async function explainDirectory(directory: string) {
  const marker = markerOf(directory);
  if (!directory.startsWith(DECOMPRESS_DIR) || (await exists(marker))) return;
  Alert.alert('提示', '暂不支持解压');
  await writeText(marker, '');
}
