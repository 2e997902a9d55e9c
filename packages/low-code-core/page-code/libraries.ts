import { FssClient, type FssClientOptions, FssError } from '@pelloq/fss';
import { isPicked } from '@pelloq/media/picked-file';
import { mimeTypeOf } from '@pelloq/platform/files';
import { safeFileName } from '@pelloq/transfer/file-path';
import { readFailure } from '../runtime/answers';
import { share } from './known';
import { createPageDate } from './pageDate';
import { createPageDecimal } from './pageDecimal';

type Request<Operation extends keyof FssClient> = FssClient[Operation] extends (request: infer Given) => unknown
  ? Given
  : never;

const isAndroidPackage = (name: string) => mimeTypeOf(safeFileName(name.trim())).includes('package-archive');

/** A failed request would lead page code to the browser's own request, and so to those of the app. */
async function withPlainErrors<Answer>(ask: () => Promise<Answer>) {
  try {
    return await ask();
  } catch (failure) {
    throw failure instanceof Error && !(failure instanceof FssError) ? readFailure(failure) : failure;
  }
}

/** The file-storage service, as far as a page may use it. */
class PageFssClient {
  readonly #client: FssClient;

  constructor(options: FssClientOptions) {
    // A record in the place of the address could be another one when it is read again.
    this.#client = new FssClient({ ...options, server: options.server && String(options.server) });
  }

  upload(request: Request<'upload'>) {
    return withPlainErrors(async () => {
      const file = { ...request.file };
      // What else the app keeps on the phone is no page's business.
      if (!isPicked(file.path)) throw new FssError({ message: '文件不存在' });
      return this.#client.upload({ ...request, file });
    });
  }

  download(request: Request<'download'>) {
    return withPlainErrors(async () => {
      const { extra, ...names } = request;
      const [fileName, filePath] = [names.fileName, names.filePath].map(name => String(name ?? ''));
      // Android's installer would open by itself.
      if (isAndroidPackage(fileName) || isAndroidPackage(filePath)) throw new FssError({ message: '不支持打开安装包' });
      return this.#client.download({ fileName, filePath, extra });
    });
  }

  batchDownload(request: Request<'batchDownload'>) {
    return withPlainErrors(() => this.#client.batchDownload(request));
  }

  packingProgress(request: Request<'packingProgress'>) {
    return withPlainErrors(() => this.#client.packingProgress(request));
  }

  getPreviewUrl(request: Request<'getPreviewUrl'>) {
    return withPlainErrors(() => this.#client.getPreviewUrl(request));
  }

  waterMarking(request: Request<'waterMarking'>) {
    return withPlainErrors(() => this.#client.waterMarking(request));
  }
}

/** What page code gets from `require`: never a library itself, whose functions would work on whatever they are given. */
export function createLibraries(): Record<string, unknown> {
  share(PageFssClient, FssError);
  return { '@pelloq-web/fss': PageFssClient, dayjs: createPageDate(), 'decimal.js': createPageDecimal() };
}
