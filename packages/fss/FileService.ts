import { FssClient, type FssClientOptions, type FssUpload } from './FssClient';
import type { FssEnvironment } from './servers';

type FileServiceOptions = Pick<FssClientOptions, 'appName' | 'appSecret'> & {
  /** Name of the environment in the app's settings, such as "development". */
  appEnv: string;
};

const environments: Record<string, FssEnvironment> = { qa: 'qa', development: 'qa', 'prd-test': 'stg' };

type FileUpload = Pick<FssUpload, 'file' | 'filename' | 'signal'> & {
  onProgress?: (progress: { percent: number }) => void;
};

/** Default lifetime of file URLs in seconds. Practically, they never expire. */
const noExpiry = Number.MAX_SAFE_INTEGER;

/**
 * Creates a client of the file storage service. Keep it in a component's state:
 * `const [files] = useState(() => FileService())`.
 */
export function FileService({ expireInSecs = noExpiry } = {}) {
  let client: FssClient | undefined;

  function init({ appEnv, appName, appSecret }: FileServiceOptions) {
    client ??= new FssClient({ appName, appSecret, env: environments[appEnv] ?? 'prd' });
  }

  function requireClient() {
    if (!client) throw new Error('请先调用 init 初始化');
    return client;
  }

  return {
    init,

    /** Returns a URL for opening a stored file. */
    async getFileFullUrl(filePath: string, options?: FileServiceOptions) {
      if (options) init(options);
      const { data } = await requireClient().getPreviewUrl({ filePath, extra: { expireInSecs } });
      return data.url;
    },

    async fileUploadRequest({ file, filename, signal, onProgress }: FileUpload) {
      return requireClient().upload({
        file,
        filename,
        signal,
        onUploadProgress: ({ loaded, total }) => onProgress?.({ percent: (loaded / total) * 100 }),
      });
    },
  };
}
