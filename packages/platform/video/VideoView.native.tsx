/*
 * Plays a video with an `expo-video` player, passing player events to the callbacks and exposing
 * only play and pause through the ref.
 */
import { useEventListener } from 'expo';
import { VideoView as PlayerView, useVideoPlayer } from 'expo-video';
import { useImperativeHandle } from 'react';
import { getFileUrlSync } from '../files';
import type { VideoViewProps } from './types';

export function VideoView({
  ref,
  uri,
  autoPlay = false,
  controls = true,
  loop = false,
  muted = false,
  contentFit = 'contain',
  style,
  onEnd,
  onError,
}: VideoViewProps) {
  // Looping and muting are set before playback starts, so that autoplay begins with them.
  const player = useVideoPlayer(getFileUrlSync(uri) ?? uri, created => {
    created.loop = loop;
    created.muted = muted;
    if (autoPlay) created.play();
  });

  // Rebuilt when the player is replaced, so that the ref never controls an old one.
  useImperativeHandle(ref, () => ({ play: () => player.play(), pause: () => player.pause() }), [player]);
  useEventListener(player, 'playToEnd', () => onEnd?.());
  // Status changes without an error are ignored.
  useEventListener(player, 'statusChange', ({ error }) => {
    if (error) onError?.(new Error(error.message));
  });

  return <PlayerView player={player} nativeControls={controls} contentFit={contentFit} style={style} />;
}
