import { image } from './image';

export type * from './types';

export const { getImageSize, compressImage } = image;
