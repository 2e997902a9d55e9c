import { Gallery } from '@pelloq/gallery';
import { createSameScreenCheck } from '@pelloq/navigation/container';
import { getDocumentWebSource, openDocument } from '@pelloq/platform/documents';
import { exists, getFileEntry } from '@pelloq/platform/files';
import { download, isRemoteUrl } from './download';
import { isImage } from './fileKinds';
import { showDocumentModal } from './showDocumentModal';

export type OpenOptions = {
  /** Local path or URL. */
  path: string;
  /** Filename of a remote file. Only needed if it isn't in the URL. */
  fileName?: string;
  title?: string;
  /** Set to false to download a remote file again. */
  useCache?: boolean;
};

/** Opens local documents in the app if a web view can display them, otherwise in another app on the phone. */
export const FileViewer = {
  init: async () => true,
  async open({ path, title }: Pick<OpenOptions, 'path' | 'title'>) {
    const page = await getDocumentWebSource(path);
    if (!page) return openDocument(path);
    showDocumentModal({ path, page, title: title || (await getFileEntry(path)).filename });
  },
};

export const { init } = FileViewer;

/**
 * Opens a local or remote file: pictures in the app's gallery, everything else in a document viewer. Does nothing if
 * the user has left the screen before the download has finished.
 */
export async function open({ path, fileName, title, useCache }: OpenOptions) {
  if (!path) throw new Error('缺少有效参数path');
  if (isImage(path)) return Gallery.showFullScreen({ data: [{ type: 'image', uri: path }] });

  const isStillOnScreen = createSameScreenCheck();
  const local = isRemoteUrl(path) ? await download(path, { fileName, useCache }) : path;
  if (!(await exists(local))) throw new Error('文件不存在');
  if (!isStillOnScreen()) return;
  return FileViewer.open({ path: local, title });
}
