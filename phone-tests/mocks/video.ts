import type * as Video from 'expo-video';
import { waitBriefly } from './files';

class VideoThumbnail extends globalThis.expo.SharedRef<'image'> {
  nativeRefType = 'image';
  width = 400;
  height = 300;
  requestedTime = 0;
  actualTime = 0;
  /** Id by which an image view finds this native object. */
  __expo_shared_object_id__ = 1;
}

/** Mock of a video player that doesn't play anything, but keeps its state and sends events. */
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
    waitBriefly().then(() => {
      this.isLoaded = true;
      this.emit('sourceLoad', {} as Video.SourceLoadEventPayload);
    });
  }
  generateThumbnailsAsync = async () => (this.isLoaded ? [new VideoThumbnail()] : []);
  play() {
    this.playing = true;
  }
  pause() {
    this.playing = false;
  }
}

export const ExpoVideo = { VideoPlayer, VideoThumbnail };
