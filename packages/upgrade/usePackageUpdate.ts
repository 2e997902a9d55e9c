/*
 * Carries out one update attempt and exposes its progress. Android downloads the package and
 * passes it to the installer, while other systems open the URL. `onEnd` also follows a denied
 * permission or a failure, so it doesn't prove that anything was installed.
 */
import type { DownloadProgress } from '@pelloq/platform/files';
import { openURL } from '@pelloq/platform/links';
import { getOS } from '@pelloq/platform/system';
import { useState } from 'react';
import { NoPermission, useDownloadApk } from './useDownloadApk';

type PackageUpdate = {
  version: string;
  silentProcess?: (ratio: string) => void;
  /** Called when the package has been handed over, wherever that was. */
  onEnd: () => void;
};

/** Installs a package. Where the app can't do that itself, the system opens the package's address. */
export function usePackageUpdate({ version, silentProcess, onEnd }: PackageUpdate) {
  const { downloadApk, installApk } = useDownloadApk({ version });
  const [progress, setProgress] = useState<DownloadProgress>();
  const [isUpdating, setUpdating] = useState(false);

  function follow(current: DownloadProgress) {
    setProgress(current);
    // Skipped while the size is unknown, although the state above is still updated.
    if (current.total) silentProcess?.((current.received / current.total).toFixed(2));
  }

  async function install(url: string) {
    const path = await downloadApk(url, follow);
    // After a denied permission the attempt ends here without opening the URL, as `downloadApk`
    // has already shown a toast.
    if (path !== NoPermission) await installApk(path);
  }

  async function openOutside(url: string) {
    setProgress(undefined);
    // A failure is ignored so that `update` still resets its state and calls `onEnd`.
    await openURL(url).catch(() => {});
  }

  async function update(url: string) {
    setUpdating(true);
    if (getOS() === 'android') {
      await install(url).catch(async (failure: Error) => {
        // Unmounting aborts the download, and that shouldn't open a browser.
        if (failure.name !== 'AbortError') await openOutside(url);
      });
    } else {
      await openOutside(url);
    }
    setUpdating(false);
    onEnd();
  }

  return { progress, isUpdating, update };
}
