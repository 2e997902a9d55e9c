import { createTypeCheckingJsonParser, useKeyValue } from '@pelloq/platform/storage';
import { getOS } from '@pelloq/platform/system';
import type { InstallStep, WebCoreSource } from './webCore';

const readProgress = createTypeCheckingJsonParser<{ state: InstallStep }>({ state: 'done' });

// Imported lazily, because the engine rarely has to be installed.
const load = () => import('./webCore');

/** Installs a browser engine for the app's web pages on Android. Without a source, `run` does nothing. */
export function useWebCoreInstaller(source?: WebCoreSource) {
  const [progress, setProgress] = useKeyValue('x5_tbs_storage', 'null', readProgress);

  return {
    state: progress,
    exist: async () => (await load()).exist(),
    downLoad: async (archive: { fileUrl: string }) => (await load()).downLoad(archive),
    unzip: async (directory: string, archivePath: string) => (await load()).ZipUtil.unzip(directory, archivePath),
    run: async () => {
      if (!source || getOS() !== 'android') return;
      const { installWebCoreArchive: install } = await load();
      await install(source, state => setProgress(JSON.stringify({ state })));
    },
  };
}
