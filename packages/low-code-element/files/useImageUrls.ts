import { isUrl } from '@pelloq/low-code-core';
import { galleryTypeFromFilename } from '@pelloq/media/picked-file';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

type StoredFile = { key: string; filename: string };

/**
 * Returns the URLs of images in the file-storage service, by file key. Requests each URL only once. If a request fails,
 * the URL is undefined.
 */
export function useImageUrls(files: StoredFile[], getUrl: (key: string) => Promise<string>) {
  const [urls, setUrls] = useState<Record<string, string | undefined>>({});
  const requested = useRef(new Set<string>());

  const loadUrl = useEffectEvent(async (key: string) => {
    try {
      const url = await getUrl(key);
      if (url) setUrls(known => ({ ...known, [key]: url }));
      else requested.current.delete(key);
    } catch {
      // If the URL can't be loaded, the file's tile shows no image. Pressing the tile requests the URL again.
    }
  });

  const pictures = files
    .filter(({ key, filename }) => key && !isUrl(key) && galleryTypeFromFilename(filename) === 'image')
    .map(({ key }) => key)
    .join('\n');
  useEffect(() => {
    for (const key of pictures.split('\n')) {
      if (!key || requested.current.has(key)) continue;
      requested.current.add(key);
      loadUrl(key);
    }
  }, [pictures]);

  return urls;
}
