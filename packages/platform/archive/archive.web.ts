/*
 * Fulfils the archive API in a browser by rejecting each attempt to unzip.
 */
import type { ArchiveApi } from './types';

export const archive: ArchiveApi = {
  async unzip() {
    throw new Error('A browser unpacks no archives');
  },
};
