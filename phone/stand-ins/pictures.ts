/*
 * Stands in for the image manipulator with files that hold a size instead of pixels. `manipulate`
 * makes a context, `resize` adds steps to it, and only `renderAsync` works them out and gives an
 * image that can be saved.
 */
import type { ImageRef, SaveOptions } from 'expo-image-manipulator';
import { readFile, writeFile } from './files';

type Size = { width: number; height: number };

/** Of a picture only its size counts here. */
export const writePicture = (name: string, { width, height }: Size) =>
  writeFile(name, `${width}x${height}`.padEnd((width * height) / 1000));

/**
 * Reads back what `writePicture` wrote; `Number` ignores the padding after the height. Any other
 * text gives NaN or no height, and throws.
 */
function readSize(uri: string): Size {
  const [width, height] = readFile(uri).split('x').map(Number);
  if (!width || !height) throw new Error(`No picture: ${uri}`);
  return { width, height };
}

class Image implements Size, Pick<ImageRef, 'saveAsync'> {
  constructor(
    readonly width: number,
    readonly height: number,
  ) {}
  async saveAsync({ format = 'jpeg' as never }: SaveOptions = {}) {
    const { width, height } = this;
    return { uri: writePicture(`ImageManipulator/${Date.now()}.${format}`, { width, height }), width, height };
  }
}

class Context {
  constructor(private size: () => Size) {}
  resize({ width, height }: Partial<Size>) {
    // Keeps the step before. Calling `this.size` inside the new function would call itself without
    // end.
    const { size } = this;
    this.size = () => {
      const before = size();
      // A side that isn't given follows in proportion: 4000x3000 with a width of 2000 becomes 3000
      // * 2000 / 4000 = 1500 high.
      return {
        width: width ?? (before.width * (height ?? before.height)) / before.height,
        height: height ?? (before.height * (width ?? before.width)) / before.width,
      };
    };
    return this;
  }
  async renderAsync() {
    const { width, height } = this.size();
    return new Image(width, height);
  }
}

export const ExpoImageManipulator = {
  Context,
  Image,
  manipulate: (source: string | Image) => new Context(() => (typeof source === 'string' ? readSize(source) : source)),
};
