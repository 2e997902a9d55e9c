import { ImageManipulator, type ImageRef, SaveFormat } from 'expo-image-manipulator';
import { getFileEntry, getFileUrl, readFileAsBase64 } from '../files';
import { defaultMaxImageSides, getScaledDownSize } from './getScaledDownSize';
import type { ImageSize, Images } from './types';

/**
 * Loads a picture, resized if `size` is passed, and releases its memory after use. A few full-size photos can exhaust
 * the phone's memory.
 */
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

/** Checks whether a PNG has transparent areas, which Android would turn black in a JPEG. */
async function hasTransparency(path: string) {
  if (!/\.png$/i.test(path)) return false;
  const start = atob((await readFileAsBase64(path)).slice(0, 65_536));
  return '\x04\x06'.includes(start[25]) || start.includes('tRNS');
}

/** Whether a picture is in HEIC, the photo format of phones, which browsers and office programs can't open. */
const isHeic = (filename: string) => /\.hei[cf]$/i.test(filename);

export const image: Images = {
  getImageSize: async path => withPicture(await getFileUrl(path), ({ width, height }) => ({ width, height })),

  async compressImage(path, { maxSides = defaultMaxImageSides, smallEnough = 0 } = {}) {
    const entry = await getFileEntry(path);
    return withPicture(await getFileUrl(path), async original => {
      const size = getScaledDownSize(original, maxSides);
      if (size.width === original.width && entry.size <= smallEnough && !isHeic(entry.filename)) {
        return { path: entry.path, filename: entry.filename, size: entry.size, ...size };
      }
      const format = (await hasTransparency(path)) ? SaveFormat.PNG : SaveFormat.JPEG;
      const saved = await withPicture(original, smaller => smaller.saveAsync({ format, compress: 0.8 }), size);
      const written = await getFileEntry(saved.uri);
      return { path: written.path, filename: written.filename, size: written.size, ...size };
    });
  },
};
