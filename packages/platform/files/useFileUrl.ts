import { useEffect, useState } from 'react';
import { files } from './files';

/** Returns a URL from which an image or video component can load a local path. Undefined until it is known. */
export function useFileUrl(path: string | undefined) {
  const [loaded, setLoaded] = useState<{ path: string; address: string }>();
  const now = path === undefined ? undefined : files.getFileUrlSync(path);

  useEffect(() => {
    if (path === undefined || now !== undefined) return;
    let wanted = true;
    const keep = (address: string) => wanted && setLoaded({ path, address });
    // For a missing file, returns the path itself, so that the image component reports the error.
    files.getFileUrl(path).then(keep, () => keep(path));
    return () => {
      wanted = false;
    };
  }, [path, now]);

  return now ?? (loaded?.path === path ? loaded?.address : undefined);
}
