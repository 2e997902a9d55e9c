export { AddFileTile } from './AddFileTile';
export { FileTile, type FileTileProps } from './FileTile';
export type { FileTileState } from './FileTileOverlay';
