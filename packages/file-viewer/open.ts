import { Gallery } from '@pelloq/gallery';
import { watchScreen } from '@pelloq/navigation/container';
import { documentPage, openDocument } from '@pelloq/platform/documents';
import { exists, getEntry } from '@pelloq/platform/files';
import { download, isRemote } from './download';
import { isImage } from './fileKinds';
import { showDocument } from './showDocument';

export type OpenOptions = {
  /** A local path or a web address. */
  path: string;
  /** Name of a remote file whose address doesn't tell it. */
  fileName?: string;
  title?: string;
  /** False fetches a remote file again. */
  useCache?: boolean;
};

/** The phone's own viewer for local files, or what takes its place. */
export const FileViewer = {
  init: async () => true,
  async open({ path, title }: Pick<OpenOptions, 'path' | 'title'>) {
    const page = await documentPage(path);
    if (!page) return openDocument(path);
    showDocument({ path, page, title: title || (await getEntry(path)).filename });
  },
};

export const { init } = FileViewer;

/**
 * Shows a file with what there is for it: pictures in the gallery, everything else in the phone's own viewer. What a slow
 * line brings when the user has gone on to another screen doesn't open.
 */
export async function open({ path, fileName, title, useCache }: OpenOptions) {
  if (!path) throw new Error('缺少有效参数path');
  if (isImage(path)) return Gallery.showFullScreen({ data: [{ type: 'image', uri: path }] });

  const isStillThere = watchScreen();
  const local = isRemote(path) ? await download(path, { fileName, useCache }) : path;
  if (!(await exists(local))) throw new Error('文件不存在');
  if (!isStillThere()) return;
  return FileViewer.open({ path: local, title });
}
