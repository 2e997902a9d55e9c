import { useEffect, useState } from 'react';
import { files } from './files';

/** The address under which an image or a video can load a path; undefined until it is known. */
export function useLoadable(path: string | undefined) {
  const [loaded, setLoaded] = useState<{ path: string; address: string }>();
  const now = path === undefined ? undefined : files.loadableNow(path);

  useEffect(() => {
    if (path === undefined || now !== undefined) return;
    let wanted = true;
    const keep = (address: string) => wanted && setLoaded({ path, address });
    // A file that is gone keeps its path, so that the image reports the failure.
    files.toLoadable(path).then(keep, () => keep(path));
    return () => {
      wanted = false;
    };
  }, [path, now]);

  return now ?? (loaded?.path === path ? loaded?.address : undefined);
}
