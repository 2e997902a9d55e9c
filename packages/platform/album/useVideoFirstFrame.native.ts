import { createVideoPlayer, type VideoThumbnail } from 'expo-video';
import { useEffect, useState } from 'react';
import { getFileUrlSync } from '../files';

/** Maximum size of the returned frame, large enough for a thumbnail in a grid. */
const size = { maxWidth: 400, maxHeight: 400 };

/** Returns the first frame of a video, given its path or URL. Undefined while loading or if the video can't be read. */
export function useVideoFirstFrame(film: string | undefined) {
  const [first, setFirst] = useState<{ film: string; frame: VideoThumbnail }>();
  const frame = first?.film === film ? first?.frame : undefined;
  const wanted = frame ? undefined : film;

  useEffect(() => {
    if (wanted === undefined) return;
    const player = createVideoPlayer(getFileUrlSync(wanted) ?? wanted);
    player.addListener('sourceLoad', () =>
      player.generateThumbnailsAsync(0, size).then(
        ([frame]) => frame && setFirst({ film: wanted, frame }),
        () => {},
      ),
    );
    return () => player.release();
  }, [wanted]);

  return frame;
}
