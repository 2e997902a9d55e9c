export type Size = { width: number; height: number };

/** Magnification of a picture, and the offset of its center from the center of its frame. */
export type PictureZoom = { scale: number; x: number; y: number };

type ZoomChange = {
  factor?: number;
  /** Point that stays in place while zooming, relative to the center of the frame. */
  focus?: { x: number; y: number };
  dx?: number;
  dy?: number;
};

export const initialZoom: PictureZoom = { scale: 1, x: 0, y: 0 };

const maxScale = 4;

const clamp = (value: number, limit: number) => Math.max(-limit, Math.min(value, limit));

/** Returns the new zoom after a pinch or drag. Keeps the picture's edges from moving into the frame. */
export function getPictureTransformAfterGesture(
  zoom: PictureZoom,
  change: ZoomChange,
  frame: Size,
  picture: Size,
): PictureZoom {
  const { factor = 1, focus = { x: 0, y: 0 }, dx = 0, dy = 0 } = change;
  const scale = Math.max(1, Math.min(zoom.scale * factor, maxScale));
  const grown = scale / zoom.scale;
  const fit = scale * Math.min(frame.width / picture.width, frame.height / picture.height);
  return {
    scale,
    x: clamp(focus.x + (zoom.x - focus.x) * grown + dx, Math.max(0, (picture.width * fit - frame.width) / 2)),
    y: clamp(focus.y + (zoom.y - focus.y) * grown + dy, Math.max(0, (picture.height * fit - frame.height) / 2)),
  };
}
