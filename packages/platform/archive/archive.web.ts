import type { Archive } from './types';

export const archive: Archive = {
  async unzip() {
    throw new Error('A browser unpacks no archives');
  },
};
