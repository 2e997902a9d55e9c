import { unzip } from 'react-native-zip-archive';
import { toPlainPath } from '../files/paths';
import type { Archive } from './types';

export const archive: Archive = {
  // Refuses paths that lead out of the directory, and skips links.
  unzip: async (path, directory) => void (await unzip(toPlainPath(path), toPlainPath(directory))),
};
