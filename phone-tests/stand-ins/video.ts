/*
 * Simulates the native video module: a player keeps its state in plain fields, and tests emit its
 * events themselves, except `sourceLoad`, which follows shortly after construction.
 */
import type * as Video from 'expo-video';
import { aMoment } from './files';

class VideoThumbnail extends globalThis.expo.SharedRef<'image'> {
  nativeRefType = 'image';
  width = 400;
  height = 300;
  requestedTime = 0;
  actualTime = 0;
  /** By which the view of a picture finds it. */
  __expo_shared_object_id__ = 1;
}

/** Plays nothing, but tells what it would do. */
export class VideoPlayer
  extends globalThis.expo.SharedObject<Video.VideoPlayerEvents>
  implements Pick<Video.VideoPlayer, 'playing' | 'loop' | 'muted' | 'play' | 'pause' | 'generateThumbnailsAsync'>
{
  playing = false;
  loop = false;
  muted = false;
  private isLoaded = false;
  constructor(readonly source: Video.VideoSource) {
    super();
    aMoment().then(() => {
      // Set before the event, so that a listener can ask for thumbnails at once.
      this.isLoaded = true;
      this.emit('sourceLoad', {} as Video.SourceLoadEventPayload);
    });
  }
  /**
   * Gives an empty list before loading, so callers have to wait for `sourceLoad`.
   */
  generateThumbnailsAsync = async () => (this.isLoaded ? [new VideoThumbnail()] : []);
  play() {
    this.playing = true;
  }
  pause() {
    this.playing = false;
  }
}

export const ExpoVideo = { VideoPlayer, VideoThumbnail };
