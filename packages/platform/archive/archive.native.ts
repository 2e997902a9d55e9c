import { unzip } from 'react-native-zip-archive';
import { toPlainPath } from '../files/paths';
import type { ArchiveApi } from './types';

export const archive: ArchiveApi = {
  // The native module rejects entries with paths outside the directory, and skips symbolic links.
  unzip: async (path, directory) => void (await unzip(toPlainPath(path), toPlainPath(directory))),
};
