export { AddTile } from './AddTile';
export { FileTile } from './FileTile';
export type { TileState } from './TileCover';
