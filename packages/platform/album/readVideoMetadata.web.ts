/** Returns a video's duration in seconds and its dimensions. The URL must be loadable by the page. */
export async function readVideoMetadata(address: string) {
  const video = Object.assign(document.createElement('video'), { preload: 'metadata', muted: true, src: address });
  await until(video, 'loadedmetadata');
  if (video.duration === Number.POSITIVE_INFINITY) {
    // A video recorded in the browser only reports its duration after seeking to its end.
    video.currentTime = Number.MAX_SAFE_INTEGER;
    await until(video, 'durationchange');
  }
  return { duration: video.duration, width: video.videoWidth, height: video.videoHeight };
}

function until(video: HTMLVideoElement, event: string) {
  return new Promise<void>((resolve, reject) => {
    video.addEventListener(event, () => resolve(), { once: true });
    video.addEventListener('error', () => reject(new Error('This is no video that the browser can read')), {
      once: true,
    });
  });
}
