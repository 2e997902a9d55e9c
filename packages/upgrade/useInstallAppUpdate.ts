import type { DownloadProgress } from '@pelloq/platform/files';
import { openURL } from '@pelloq/platform/links';
import { getOS } from '@pelloq/platform/system';
import { useState } from 'react';
import { NoPermission, useDownloadApk } from './useDownloadApk';

type PackageUpdate = {
  version: string;
  silentProcess?: (ratio: string) => void;
  /** Called after the package was passed to the installer or its URL was opened. */
  onEnd: () => void;
};

/** Downloads and installs a package. Opens its URL in the browser on iOS or if the installation fails. */
export function useInstallAppUpdate({ version, silentProcess, onEnd }: PackageUpdate) {
  const { downloadApk, installApk } = useDownloadApk({ version });
  const [progress, setProgress] = useState<DownloadProgress>();
  const [isUpdating, setUpdating] = useState(false);

  function reportProgress(current: DownloadProgress) {
    setProgress(current);
    if (current.total) silentProcess?.((current.received / current.total).toFixed(2));
  }

  async function install(url: string) {
    const path = await downloadApk(url, reportProgress);
    if (path !== NoPermission) await installApk(path);
  }

  async function openInBrowser(url: string) {
    setProgress(undefined);
    await openURL(url).catch(() => {});
  }

  async function update(url: string) {
    setUpdating(true);
    if (getOS() === 'android') {
      await install(url).catch(async (failure: Error) => {
        if (failure.name !== 'AbortError') await openInBrowser(url);
      });
    } else {
      await openInBrowser(url);
    }
    setUpdating(false);
    onEnd();
  }

  return { progress, isUpdating, update };
}
