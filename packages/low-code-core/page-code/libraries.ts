import { FssClient, type FssClientOptions, FssError } from '@pelloq/fss';
import { isUserPickedPath } from '@pelloq/media/picked-file';
import { getMimeType } from '@pelloq/platform/files';
import { sanitizeFileName } from '@pelloq/transfer/file-path';
import { toPageCodeError } from '../runtime/responses';
import { allowlistReachableObjects } from './allowlist';
import { createPageDayjs } from './pageDayjs';
import { createPageDecimal } from './pageDecimal';

type Request<Operation extends keyof FssClient> = FssClient[Operation] extends (request: infer Given) => unknown
  ? Given
  : never;

const isAndroidPackage = (name: string) => getMimeType(sanitizeFileName(name.trim())).includes('package-archive');

/**
 * Replaces request errors with plain ones. The originals refer to the browser's request object, through which page code
 * could access the app.
 */
async function withPlainErrors<Answer>(ask: () => Promise<Answer>) {
  try {
    return await ask();
  } catch (failure) {
    throw failure instanceof Error && !(failure instanceof FssError) ? toPageCodeError(failure) : failure;
  }
}

/** File-storage client for page code. Offers only the operations that are safe for untrusted code. */
class PageFssClient {
  readonly #client: FssClient;

  constructor(options: FssClientOptions) {
    // Converts the URL to a string once, since untrusted page code could pass an object that returns a different URL
    // each time.
    this.#client = new FssClient({ ...options, server: options.server && String(options.server) });
  }

  upload(request: Request<'upload'>) {
    return withPlainErrors(async () => {
      const file = { ...request.file };
      // Only files that the user has picked can be uploaded, not other files of the app.
      if (!isUserPickedPath(file.path)) throw new FssError({ message: '文件不存在' });
      return this.#client.upload({ ...request, file });
    });
  }

  download(request: Request<'download'>) {
    return withPlainErrors(async () => {
      const { extra, ...names } = request;
      const [fileName, filePath] = [names.fileName, names.filePath].map(name => String(name ?? ''));
      // Rejects Android packages, since Android would start its installer right after the download.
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

/**
 * Creates the libraries that page code can load with `this.require`. They are restricted versions, since the originals
 * would let untrusted code change the app.
 */
export function createPageLibraries(): Record<string, unknown> {
  allowlistReachableObjects(PageFssClient, FssError);
  return { '@pelloq-web/fss': PageFssClient, dayjs: createPageDayjs(), 'decimal.js': createPageDecimal() };
}
