import type { ImageSize } from './types';

export const defaultMaxImageSides: [longest: number, shortest: number] = [1920, 1080];

/** Scales a picture's size down until its longer and shorter side are within the limits. */
export function getScaledDownSize({ width, height }: ImageSize, [longest, shortest]: [number, number]): ImageSize {
  const scale = Math.min(1, longest / Math.max(width, height), shortest / Math.min(width, height));
  return { width: Math.max(1, Math.round(width * scale)), height: Math.max(1, Math.round(height * scale)) };
}
