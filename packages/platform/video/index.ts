export type * from './types';
export { VideoView } from './VideoView';
