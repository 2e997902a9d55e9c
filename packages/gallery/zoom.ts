export type Size = { width: number; height: number };

/** How far a picture is enlarged, and how far its centre was moved from the centre of its frame. */
export type Zoom = { scale: number; x: number; y: number };

type ZoomChange = {
  factor?: number;
  /** What stays in its place, from the centre of the frame. */
  focus?: { x: number; y: number };
  dx?: number;
  dy?: number;
};

export const noZoom: Zoom = { scale: 1, x: 0, y: 0 };

const maxScale = 4;

const clamp = (value: number, limit: number) => Math.max(-limit, Math.min(value, limit));

/** Enlarges and moves a picture that fits its frame, but never so far that the frame shows more than it must. */
export function changeZoom(zoom: Zoom, change: ZoomChange, frame: Size, picture: Size): Zoom {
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
