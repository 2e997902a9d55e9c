import { unzip } from '@pelloq/platform/archive';
import { supports64Bit } from '@pelloq/platform/device';
import { cacheDirectory, deleteFile, digestFile, exists } from '@pelloq/platform/files';
import { downloadToCache } from '@pelloq/transfer/cached-download';
import { getFileName } from '@pelloq/transfer/file-path';

export type WebCoreSource = {
  url: string;
  /** SHA-256 digest of the archive. */
  digest: string;
  /** Separate archive for 64-bit devices, if there is one. */
  url64?: string;
  digest64?: string;
};

export type InstallStep = 'downLoadStart' | 'downLoadFinish' | 'unzipStart' | 'unzipFinish' | 'done' | 'failed';

export const ZipUtil = {
  unzip: (directory: string, archivePath: string) => unzip(archivePath, directory),
};

/**
 * Returns the directory from which Android's web view loads an installed browser engine. It is next to the cache
 * directory.
 */
function coreDirectory() {
  const dataDirectory = cacheDirectory().replace(/\/[^/]+$/, '');
  return `${dataDirectory}/${supports64Bit() ? 'app_tbs_64' : 'app_tbs'}`;
}

export async function exist() {
  const has = (path: string) => exists(`${coreDirectory()}/${path}`);
  return (
    (await has('core_private/tbscoreinstall.txt')) &&
    ((await has('core_unzip_tmp/1')) || (await has('core_share/1'))) &&
    (await has('tmp_folder_core_to_read.conf'))
  );
}

export const downLoad = ({ fileUrl }: { fileUrl: string }) =>
  downloadToCache({ url: fileUrl, name: getFileName(fileUrl) });

export async function installWebCoreArchive(
  { url, digest, url64, digest64 }: WebCoreSource,
  onStep: (step: InstallStep) => void,
) {
  const archive = url64 && supports64Bit() ? { url: url64, digest: digest64 } : { url, digest };
  // The archive contains code that runs with all permissions of the app, so it requires HTTPS and a digest.
  if (!archive.url.startsWith('https://') || !archive.digest || (await exist())) return;

  onStep('downLoadStart');
  const path = await downLoad({ fileUrl: archive.url });
  try {
    const digestOfFile = await digestFile(path, 'SHA-256');
    if (digestOfFile !== archive.digest.toLowerCase()) throw new Error('Unknown web core archive');
    onStep('downLoadFinish');
    onStep('unzipStart');
    await ZipUtil.unzip(coreDirectory(), path);
    onStep('unzipFinish');
  } finally {
    await deleteFile(path);
  }
  onStep((await exist()) ? 'done' : 'failed');
}
