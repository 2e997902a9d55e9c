/*
 * Keeps a player's source and state without media. `globalThis.expo` has to exist before this
 * module loads, because the class extends its `SharedObject`.
 */
import type * as Video from 'expo-video';

/** Plays nothing, but tells what it would do. */
export class VideoPlayer
  extends globalThis.expo.SharedObject<Video.VideoPlayerEvents>
  implements Pick<Video.VideoPlayer, 'playing' | 'loop' | 'muted' | 'play' | 'pause'>
{
  playing = false;
  loop = false;
  muted = false;
  constructor(readonly source: Video.VideoSource) {
    super();
  }
  play() {
    this.playing = true;
  }
  pause() {
    this.playing = false;
  }
}

export const ExpoVideo = { VideoPlayer };
