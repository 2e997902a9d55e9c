import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { getEntry, toLoadable } from '../files';
import { defaultSides, fitSides } from './fitSides';
import type { Images } from './types';

export const image: Images = {
  async getImageSize(path) {
    const { width, height } = await ImageManipulator.manipulate(await toLoadable(path)).renderAsync();
    return { width, height };
  },

  async compressImage(path, { maxSides = defaultSides, smallEnough = 0 } = {}) {
    const original = await ImageManipulator.manipulate(await toLoadable(path)).renderAsync();
    const size = fitSides(original, maxSides);
    const entry = await getEntry(path);
    if (size.width === original.width && entry.size <= smallEnough) {
      return { path: entry.path, filename: entry.filename, size: entry.size, ...size };
    }
    const smaller = await ImageManipulator.manipulate(original).resize(size).renderAsync();
    const saved = await smaller.saveAsync({ format: SaveFormat.JPEG, compress: 0.8 });
    const written = await getEntry(saved.uri);
    return { path: written.path, filename: written.filename, size: written.size, ...size };
  },
};
