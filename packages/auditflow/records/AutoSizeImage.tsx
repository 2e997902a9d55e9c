import { useEffect, useState } from 'react';
import { Image } from 'react-native';

type Size = { width: number; height: number };

type AutoSizeImageProps = { url: string } & Partial<Size>;

/** A picture in its own proportions; as long as these are unknown it takes no room. */
export function AutoSizeImage({ url, width, height }: AutoSizeImageProps) {
  const [natural, setNatural] = useState<Size & { url: string }>();

  useEffect(() => {
    Image.getSize(
      url,
      (naturalWidth, naturalHeight) => setNatural({ url, width: naturalWidth, height: naturalHeight }),
      () => setNatural(undefined),
    );
  }, [url]);

  if (natural?.url !== url) return null;
  return <Image source={{ uri: url }} style={fit(natural, { width, height })} />;
}

function fit(natural: Size, { width, height }: Partial<Size>) {
  if (width !== undefined && height === undefined) return { width, height: (natural.height * width) / natural.width };
  if (height !== undefined && width === undefined) return { width: (natural.width * height) / natural.height, height };
  return { width: natural.width, height: natural.height };
}
