import { Alert } from '@pelloq/platform/alert';
import { cacheDirectory, deleteFile, digestFile, exists, makeDirectory, writeText } from '@pelloq/platform/files';

const DECOMPRESS_DIR = `${cacheDirectory()}/file_viewer/decompress`;

/**
 * The directory that stands for an archive. Archives aren't unpacked, so it is empty; the user is told so once for each.
 */
export async function directoryOfArchive(archive: string) {
  const directory = `${DECOMPRESS_DIR}/${await digestFile(archive, 'MD5')}`;
  const marker = `${directory}.done`;
  if ((await exists(marker)) && (await exists(directory))) return directory;

  await deleteFile(directory);
  await makeDirectory(directory);
  Alert.alert('提示', '暂不支持解压');
  await writeText(marker, '');
  return directory;
}
