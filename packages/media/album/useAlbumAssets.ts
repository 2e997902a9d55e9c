import { type AlbumAsset, onAlbumChange } from '@pelloq/platform/album';
import { useEffect, useState } from 'react';
import { CameraLibrary } from '../library';
import type { AssetType } from '../picked-file';

/** The library reports each of many new pictures by itself. */
const settlingTime = 100;

/** The pictures and videos of the phone, oldest first; undefined until they are known. */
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
      timer = setTimeout(read, settlingTime);
    });

    return () => {
      latest = undefined;
      clearTimeout(timer);
      stopListening();
    };
  }, [type]);

  return assets;
}
