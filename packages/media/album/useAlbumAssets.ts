import { type AlbumAsset, onAlbumChange } from '@pelloq/platform/album';
import { useEffect, useState } from 'react';
import { CameraLibrary } from '../library';
import type { AssetType } from '../picked-file';

/** The pictures and videos of the phone, oldest first; undefined until they are known. */
export function useAlbumAssets(type: AssetType) {
  const [assets, setAssets] = useState<AlbumAsset[]>();

  useEffect(() => {
    let newest = 0;
    const read = async () => {
      const request = ++newest;
      const found = await CameraLibrary.readPhotosByDefaultAsset({ type, ascending: true }).catch(() => []);
      if (request === newest) setAssets(found);
    };
    read();
    const stopListening = onAlbumChange(read);
    return () => {
      newest = -1;
      stopListening();
    };
  }, [type]);

  return assets;
}
