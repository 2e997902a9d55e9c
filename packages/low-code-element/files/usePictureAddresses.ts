import { isUrl } from '@pelloq/low-code-core';
import { galleryTypeFromFilename } from '@pelloq/media/picked-file';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

type StoredFile = { key: string; filename: string };

/** Fetches the address of each picture that the file-storage service keeps, once; one that fails has none. */
export function usePictureAddresses(files: StoredFile[], addressOf: (key: string) => Promise<string>) {
  const [addresses, setAddresses] = useState<Record<string, string | undefined>>({});
  const asked = useRef(new Set<string>());

  const ask = useEffectEvent(async (key: string) => {
    try {
      const address = await addressOf(key);
      if (address) setAddresses(known => ({ ...known, [key]: address }));
      else asked.current.delete(key);
    } catch {
      // The tile stays without its picture; a press asks again.
    }
  });

  const pictures = files
    .filter(({ key, filename }) => key && !isUrl(key) && galleryTypeFromFilename(filename) === 'image')
    .map(({ key }) => key)
    .join('\n');
  useEffect(() => {
    for (const key of pictures.split('\n')) {
      if (!key || asked.current.has(key)) continue;
      asked.current.add(key);
      ask(key);
    }
  }, [pictures]);

  return addresses;
}
