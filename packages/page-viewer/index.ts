export { Viewer, type ViewerProps } from './Viewer';
export type { ViewerHandle } from './viewerHandle';
