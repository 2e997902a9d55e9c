export { AddTile } from './AddTile';
export { FileTile, type FileTileProps } from './FileTile';
export type { TileState } from './TileCover';
