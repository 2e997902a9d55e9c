import { ImageManipulator, type ImageRef, SaveFormat } from 'expo-image-manipulator';
import { getEntry, readBase64, toLoadable } from '../files';
import { defaultSides, fitSides } from './fitSides';
import type { ImageSize, Images } from './types';

/** Lends a picture, drawn anew when it has a size to get. Few of full size are enough to fill the memory of an app. */
async function withPicture<Result>(
  source: string | ImageRef,
  use: (picture: ImageRef) => Promise<Result> | Result,
  size?: ImageSize,
) {
  const context = ImageManipulator.manipulate(source);
  try {
    const picture = await (size ? context.resize(size) : context).renderAsync();
    try {
      return await use(picture);
    } finally {
      picture.release();
    }
  } finally {
    context.release();
  }
}

/** A JPEG knows no see-through ground, and Android makes it black. */
async function isSeeThrough(path: string) {
  if (!/\.png$/i.test(path)) return false;
  const start = atob((await readBase64(path)).slice(0, 65_536));
  return '\x04\x06'.includes(start[25]) || start.includes('tRNS');
}

/** Neither a browser nor an office program opens the format in which phones keep their own photos. */
const isForPhones = (filename: string) => /\.hei[cf]$/i.test(filename);

export const image: Images = {
  getImageSize: async path => withPicture(await toLoadable(path), ({ width, height }) => ({ width, height })),

  async compressImage(path, { maxSides = defaultSides, smallEnough = 0 } = {}) {
    const entry = await getEntry(path);
    return withPicture(await toLoadable(path), async original => {
      const size = fitSides(original, maxSides);
      if (size.width === original.width && entry.size <= smallEnough && !isForPhones(entry.filename)) {
        return { path: entry.path, filename: entry.filename, size: entry.size, ...size };
      }
      const format = (await isSeeThrough(path)) ? SaveFormat.PNG : SaveFormat.JPEG;
      const saved = await withPicture(original, smaller => smaller.saveAsync({ format, compress: 0.8 }), size);
      const written = await getEntry(saved.uri);
      return { path: written.path, filename: written.filename, size: written.size, ...size };
    });
  },
};
