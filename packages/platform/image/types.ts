export type ImageSize = { width: number; height: number };

export type CompressOptions = {
  /** Maximum length in pixels of the longer and the shorter side. */
  maxSides?: [longest: number, shortest: number];
  /** Skips compression for pictures of at most this many bytes that fit `maxSides`, except HEIC files. */
  smallEnough?: number;
};

export type CompressedImage = ImageSize & { path: string; filename: string; size: number };

export type Images = {
  getImageSize(path: string): Promise<ImageSize>;
  /** Writes a smaller JPEG into the cache. On phones, pictures with transparent areas stay PNG. */
  compressImage(path: string, options?: CompressOptions): Promise<CompressedImage>;
};
