import { FssClient, type FssClientOptions, FssError } from '@pelloq/fss';
import { cacheDirectory } from '@pelloq/platform/files';
import dayjs from 'dayjs';
import Decimal from 'decimal.js';
import { share } from './guards';

type UploadRequest = Parameters<FssClient['upload']>[0];

/** Picked files lie in the cache; what else the app keeps on the phone is no page's business. */
function isPickedFile(path: unknown) {
  if (typeof path !== 'string' || /%2e|\.\./i.test(path)) return false;
  const inCache = path.replace(/^file:\/\//, '').startsWith(`${cacheDirectory().replace(/^file:\/\//, '')}/`);
  return inCache || /^(content|blob):/.test(path);
}

/** The file-storage service, as far as a page may use it. */
class PageFssClient {
  upload: FssClient['upload'];
  download: FssClient['download'];
  batchDownload: FssClient['batchDownload'];
  packingProgress: FssClient['packingProgress'];
  getPreviewUrl: FssClient['getPreviewUrl'];
  waterMarking: FssClient['waterMarking'];

  constructor(options: FssClientOptions) {
    const client = new FssClient(options);
    this.upload = async (request: UploadRequest) => {
      const file = { ...request.file };
      if (!isPickedFile(file.path)) throw new FssError({ message: '文件不存在' });
      return client.upload({ ...request, file });
    };
    this.download = request => client.download(request);
    this.batchDownload = request => client.batchDownload(request);
    this.packingProgress = request => client.packingProgress(request);
    this.getPreviewUrl = request => client.getPreviewUrl(request);
    this.waterMarking = request => client.waterMarking(request);
  }
}

/** The date library without what would change it for the whole app. */
const date = Object.assign((...args: Parameters<typeof dayjs>) => dayjs(...args), {
  unix: dayjs.unix,
  isDayjs: dayjs.isDayjs,
  locale: () => dayjs.locale(),
  extend: () => date,
});

/** What page code gets from `require`. */
export function createLibraries(): Record<string, unknown> {
  const utilities = (dayjs() as unknown as { $utils: () => object }).$utils();
  share(PageFssClient, dayjs, utilities, Object.getPrototypeOf(dayjs()), Decimal);
  return { '@pelloq-web/fss': PageFssClient, dayjs: date, 'decimal.js': Decimal.clone() };
}
