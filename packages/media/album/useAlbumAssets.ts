import { type AlbumAsset, onAlbumChange } from '@pelloq/platform/album';
import { useEffect, useState } from 'react';
import { CameraLibrary } from '../library';
import type { AssetType } from '../picked-file';

/** Delay in milliseconds before the album is read again, because the system reports every new picture separately. */
const reloadDelay = 100;

/** Returns the pictures and videos in the phone's album, oldest first. Undefined while loading. */
export function useAlbumAssets(type: AssetType) {
  const [assets, setAssets] = useState<AlbumAsset[]>();

  useEffect(() => {
    let latest: object | undefined;
    let timer: ReturnType<typeof setTimeout>;

    const read = async () => {
      const request = {};
      latest = request;
      const found = await CameraLibrary.readPhotosByDefaultAsset({ type, ascending: true }).catch(() => []);
      if (request === latest) setAssets(found);
    };
    read();
    const stopListening = onAlbumChange(() => {
      clearTimeout(timer);
      timer = setTimeout(read, reloadDelay);
    });

    return () => {
      latest = undefined;
      clearTimeout(timer);
      stopListening();
    };
  }, [type]);

  return assets;
}
