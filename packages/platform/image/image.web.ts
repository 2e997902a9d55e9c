/*
 * Measures and shrinks pictures by decoding them into bitmaps and drawing them on a canvas. A
 * picture that needs no change is returned under its own path, and the others are written to the
 * cache directory as new JPEG files.
 */
import { cacheDirectory, getFileEntry } from '../files';
import { readFileAsBlob, writeBlobToFile } from '../files/blobs';
import { defaultMaxImageSides, getScaledDownSize } from './getScaledDownSize';
import type { Images } from './types';

const whiteBehindTransparency = '#fff';

async function shrink(picture: ImageBitmap, { width, height }: { width: number; height: number }) {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser can draw no picture of this size');
  // JPEG has no transparency, and transparent canvas pixels would turn black, so the white has to
  // be painted before the picture.
  context.fillStyle = whiteBehindTransparency;
  context.fillRect(0, 0, width, height);
  context.drawImage(picture, 0, 0, width, height);
  return new Promise<Blob>((resolve, reject) => {
    // `toBlob` reports a failure by passing null rather than by throwing.
    const settle = (blob: Blob | null) =>
      blob ? resolve(blob) : reject(new Error('The picture could not be written'));
    canvas.toBlob(settle, 'image/jpeg', 0.8);
  });
}

export const image: Images = {
  async getImageSize(path) {
    const { width, height } = await createImageBitmap(await readFileAsBlob(path));
    return { width, height };
  },

  async compressImage(path, { maxSides = defaultMaxImageSides, smallEnough = 0 } = {}) {
    const content = await readFileAsBlob(path);
    const picture = await createImageBitmap(content);
    // With the default limits, 4000 × 3000 is scaled by min(1, 0.48, 0.36) to 1440 × 1080.
    const size = getScaledDownSize(picture, maxSides);
    if (size.width === picture.width && content.size <= smallEnough) {
      return { path, filename: (await getFileEntry(path)).filename, size: content.size, ...size };
    }
    const smaller = await shrink(picture, size);
    // A random name keeps results from overwriting each other.
    const filename = `${crypto.randomUUID()}.jpg`;
    const target = `${cacheDirectory()}/images/${filename}`;
    await writeBlobToFile(target, smaller);
    return { path: target, filename, size: smaller.size, ...size };
  },
};
