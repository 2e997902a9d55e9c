export type ImageSize = { width: number; height: number };

export type CompressOptions = {
  /** Longest and shortest side in pixels, however the picture is turned. */
  maxSides?: [longest: number, shortest: number];
  /** A picture of at most so many bytes that also fits the sides stays as it is, unless only phones can show it. */
  smallEnough?: number;
};

export type CompressedImage = ImageSize & { path: string; filename: string; size: number };

export type Images = {
  getImageSize(path: string): Promise<ImageSize>;
  /** Writes a smaller JPEG into the cache; on a phone a see-through picture stays a PNG. */
  compressImage(path: string, options?: CompressOptions): Promise<CompressedImage>;
};
