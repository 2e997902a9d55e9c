/*
 * Imitates the native image manipulator on top of the mocked file storage, where a picture is only
 * a text such as "400x300". `manipulate` creates a context, `resize` adds size calculations to it,
 * `renderAsync` runs them to get an image, and `saveAsync` writes the image's size to a new file.
 * Contexts and images share `allocatedObjects`: once released, a context can't render, and an
 * image can't be measured or saved.
 */
import type { ImageRef, SaveOptions } from 'expo-image-manipulator';
import { Platform } from 'react-native';
import { ExpoCrypto } from './crypto';
import { readFile, writeFile } from './files';

type Size = { width: number; height: number };

/** Writes an image file that contains only the image's dimensions. */
export const writeImage = (name: string, { width, height }: Size) =>
  writeFile(name, `${width}x${height}`.padEnd((width * height) / 1000));

function readSize(uri: string): Size {
  const size = readFile(uri).match(/(\d+)x(\d+)/);
  if (!size) throw new Error(`No picture: ${uri}`);
  return { width: Number(size[1]), height: Number(size[2]) };
}

/** Native objects that use memory until they are released. */
export const allocatedObjects = new Set<object>();

class NativeObject {
  constructor() {
    allocatedObjects.add(this);
  }
  release() {
    allocatedObjects.delete(this);
  }
}

class Image extends NativeObject implements Pick<ImageRef, 'width' | 'height' | 'saveAsync' | 'release'> {
  constructor(private size: Size) {
    super();
  }
  get width() {
    return this.read().width;
  }
  get height() {
    return this.read().height;
  }
  private read() {
    if (!allocatedObjects.has(this)) throw new Error('The picture has been given back');
    return this.size;
  }
  async saveAsync({ format, compress = 1 }: SaveOptions = {}) {
    const size = this.read();
    // iOS accepts any value.
    if (Platform.OS === 'android' && (compress < 0 || compress > 1)) throw new Error('quality must be 0..100');
    return {
      uri: writeImage(`ImageManipulator/${ExpoCrypto.randomUUID()}.${format === 'png' ? 'png' : 'jpg'}`, size),
      ...size,
    };
  }
}

class Context extends NativeObject {
  constructor(private size: () => Size) {
    super();
  }
  resize({ width, height }: Partial<Size>) {
    // Keeps the previous calculation in a constant, because the new one would call itself
    // endlessly through `this.size`.
    const { size } = this;
    this.size = () => {
      const before = size();
      // A missing side follows the aspect ratio: 4000x3000 with only width 1000 gets the height
      // 3000 * 1000 / 4000 = 750.
      return {
        width: width ?? (before.width * (height ?? before.height)) / before.height,
        height: height ?? (before.height * (width ?? before.width)) / before.width,
      };
    };
    return this;
  }
  async renderAsync() {
    if (!allocatedObjects.has(this)) throw new Error('The work on the picture has been given up');
    const { width, height } = this.size();
    // The negated condition also rejects NaN, which `resize({})` gives for a 0x0 picture.
    if (!(width >= 1 && height >= 1)) throw new Error('width and height must be > 0');
    return new Image({ width, height });
  }
}

export const ExpoImageManipulator = {
  Context,
  Image,
  // The source is measured only in `renderAsync`, so a source image must not be released before
  // that.
  manipulate: (source: string | Image) => new Context(() => (typeof source === 'string' ? readSize(source) : source)),
};
