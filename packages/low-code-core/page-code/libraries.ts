import { FssClient, type FssClientOptions, FssError } from '@pelloq/fss';
import { isPicked } from '@pelloq/media/picked-file';
import { mimeTypeOf } from '@pelloq/platform/files';
import { safeFileName } from '@pelloq/transfer/file-path';
import { readFailure } from '../runtime/answers';
import { share } from './known';
import { createPageDate } from './pageDate';
import { createPageDecimal } from './pageDecimal';

type UploadRequest = Parameters<FssClient['upload']>[0];
type DownloadRequest = Parameters<FssClient['download']>[0];

const isPackage = (name: string) => mimeTypeOf(safeFileName(name.trim())).includes('package-archive');

/** A failed request would lead page code to the browser's own request, and so to those of the app. */
const plain =
  <Request, Answer>(ask: (request: Request) => Promise<Answer>) =>
  async (request: Request) => {
    try {
      return await ask(request);
    } catch (failure) {
      throw failure instanceof Error && !(failure instanceof FssError) ? readFailure(failure) : failure;
    }
  };

/** The file-storage service, as far as a page may use it. */
class PageFssClient {
  upload: FssClient['upload'];
  download: FssClient['download'];
  batchDownload: FssClient['batchDownload'];
  packingProgress: FssClient['packingProgress'];
  getPreviewUrl: FssClient['getPreviewUrl'];
  waterMarking: FssClient['waterMarking'];

  constructor(options: FssClientOptions) {
    // A record in the place of the address could be another one when it is read again.
    const client = new FssClient({ ...options, server: options.server && String(options.server) });
    this.upload = plain(async (request: UploadRequest) => {
      const file = { ...request.file };
      // What else the app keeps on the phone is no page's business.
      if (!isPicked(file.path)) throw new FssError({ message: '文件不存在' });
      return client.upload({ ...request, file });
    });
    this.download = plain(async ({ extra, ...request }: DownloadRequest) => {
      const [fileName, filePath] = [request.fileName, request.filePath].map(name => String(name ?? ''));
      // Android's installer would open by itself.
      if (isPackage(fileName) || isPackage(filePath)) throw new FssError({ message: '不支持打开安装包' });
      return client.download({ fileName, filePath, extra });
    });
    this.batchDownload = plain(request => client.batchDownload(request));
    this.packingProgress = plain(request => client.packingProgress(request));
    this.getPreviewUrl = plain(request => client.getPreviewUrl(request));
    this.waterMarking = plain(request => client.waterMarking(request));
  }
}

/** What page code gets from `require`: never a library itself, whose functions would work on whatever they are given. */
export function createLibraries(): Record<string, unknown> {
  share(PageFssClient, FssError);
  return { '@pelloq-web/fss': PageFssClient, dayjs: createPageDate(), 'decimal.js': createPageDecimal() };
}
