import { FssClient, type FssClientOptions, type FssUpload } from './FssClient';
import type { FssEnvironment } from './servers';

type FileServiceOptions = Pick<FssClientOptions, 'appName' | 'appSecret'> & {
  /** The app's own name of its environment. */
  appEnv: string;
};

const environments: Record<string, FssEnvironment> = { qa: 'qa', development: 'qa', 'prd-test': 'stg' };

type FileUpload = Pick<FssUpload, 'file' | 'filename' | 'signal'> & {
  onProgress?: (progress: { percent: number }) => void;
};

/** A lifetime without a practical end. */
const forever = Number.MAX_SAFE_INTEGER;

/** One client of the file storage for its holder: `const [files] = useState(() => FileService())`. */
export function FileService({ expireInSecs = forever } = {}) {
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

    /** The address under which a stored file can be opened. */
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
