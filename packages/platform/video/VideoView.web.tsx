/*
 * Plays a video in the browser with a `<video>` element that fills the styled `View`. The parent
 * starts and pauses it through `ref`; a failed load reaches `onError` as a generic error, without
 * the browser's reason.
 */
import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { useFileUrl } from '../files';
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
  const video = useRef<HTMLVideoElement>(null);
  const address = useFileUrl(uri);

  // The handle can stay the same for the component's lifetime, since its methods read
  // `video.current` when called.
  useImperativeHandle(
    ref,
    () => ({
      // `play` rejects if the component unmounts before playback has started.
      play: () => void video.current?.play()?.catch(() => undefined),
      pause: () => video.current?.pause(),
    }),
    [],
  );

  return (
    <View style={style}>
      <video
        ref={video}
        src={address}
        autoPlay={autoPlay}
        controls={controls}
        loop={loop}
        muted={muted}
        playsInline
        style={{ width: '100%', height: '100%', objectFit: contentFit }}
        onEnded={onEnd}
        onError={() => onError?.(new Error('The video could not be played'))}
      />
    </View>
  );
}
