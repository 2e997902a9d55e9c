/*
 * Measures an image by its URL before rendering it, then derives its style from the measured size
 * and the requested one.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';

type Size = { width: number; height: number };

type AutoSizeImageProps = { url: string } & Partial<Size>;

/** Image that keeps its aspect ratio and fits into its container. Takes up no space until its size is known. */
export function AutoSizeImage({ url, width, height }: AutoSizeImageProps) {
  // The size is stored with its URL, so after a change of `url` the old size is no longer used.
  const [natural, setNatural] = useState<Size & { url: string }>();

  useEffect(() => {
    Image.getSize(
      url,
      (naturalWidth, naturalHeight) => setNatural({ url, width: naturalWidth, height: naturalHeight }),
      () => setNatural(undefined),
    );
  }, [url]);

  if (natural?.url !== url) return null;
  return <Image source={{ uri: url }} style={[styles.picture, fit(natural, { width, height })]} />;
}

/**
 * For a natural size of 400 × 200, width 300 gives a height of 150, and height 100 gives a width
 * of 200. With both or neither given, the natural width applies.
 */
function fit(natural: Size, { width, height }: Partial<Size>) {
  const aspectRatio = natural.width / natural.height;
  if (width === undefined && height !== undefined) return { height, aspectRatio };
  return { width: height === undefined && width !== undefined ? width : natural.width, aspectRatio };
}

const styles = StyleSheet.create({
  picture: { maxWidth: '100%' },
});
