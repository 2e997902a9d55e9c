/*
 * Downloads an installation package into the cache directory and provides the function that
 * installs it. On Android, both permissions are requested before anything is transferred, and a
 * package that this hook has already completed is reused. Refs hold the running request and the
 * last completed path, because neither affects rendering.
 */
import { Device } from '@pelloq/device';
import { getDeviceProfile } from '@pelloq/platform/device';
import { cacheDirectory, type DownloadProgress, downloadFile, exists } from '@pelloq/platform/files';
import { type Permission, requestPermission } from '@pelloq/platform/permissions';
import { getAppVersion, getOS } from '@pelloq/platform/system';
import { throttle } from '@pelloq/ui-kit/state';
import { Toast } from '@pelloq/ui-kit/toast';
import { useEffect, useRef, useState } from 'react';

/**
 * Returned in place of a path, so callers must compare with it before they install.
 */
export const NoPermission = 'NoPermission';

/** Returns functions that download an installation package (APK) and install it. */
export function useDownloadApk({ version = getAppVersion() }: { version?: string }) {
  const [startDownload, setStartDownload] = useState(false);
  const pending = useRef<AbortController>(undefined);
  // Set only after a complete download, so a partial file left by a failed one isn't reused.
  const finished = useRef<string>(undefined);
  // Aborts the latest download on unmount; the ref is read at that time, not when the effect runs.
  useEffect(() => () => pending.current?.abort(), []);

  /** Downloads the package and returns its path. Returns "NoPermission" and shows a toast if a permission is denied. */
  async function downloadApk(url: string, onProgress: (progress: DownloadProgress) => void) {
    const path = getApkPath(version);
    if (getOS() === 'android') {
      if (!(await ensurePermission('storage', '获取存储权限失败，请前往系统设置开通存储权限'))) return NoPermission;
      if (!(await ensurePermission('installPackages', '获取安装应用权限失败，请前往系统设置开通安装应用权限')))
        return NoPermission;
      // The file is checked as well, since it may have been deleted from the cache in the
      // meantime.
      if (finished.current === path && (await exists(path))) return path;
    }

    pending.current = new AbortController();
    setStartDownload(true);
    await download(url, path, onProgress, pending.current.signal).finally(() => setStartDownload(false));
    finished.current = path;
    return path;
  }

  return { startDownload, downloadApk, installApk: Device.installApp };
}

async function ensurePermission(permission: Permission, deniedMessage: string) {
  const isGranted = (await requestPermission(permission)) === 'granted';
  if (!isGranted) Toast.info(deniedMessage);
  return isGranted;
}

/** Returns the path for a downloaded package. The version comes from a server, so path separators are removed. */
export const getApkPath = (version: string) =>
  `${cacheDirectory()}/apk/${`${getDeviceProfile().appName}-${version}`.replace(/[^\w.-]/g, '')}.apk`;

async function download(
  url: string,
  path: string,
  onProgress: (progress: DownloadProgress) => void,
  signal: AbortSignal,
) {
  // Limits progress reports to one per 500 ms, while `received` below follows every event.
  const report = throttle(onProgress, 500);
  let received = 0;
  await downloadFile(url, path, {
    signal,
    onProgress(progress) {
      received = progress.received;
      report(progress);
    },
  }).finally(report.cancel);
  // Runs after the throttled reports are cancelled, so none can follow it. Using the received
  // bytes as the total gives 100 percent even if the size was unknown; a failed download doesn't
  // get here.
  onProgress({ received, total: received });
}
