/** Length in seconds and size of a video under an address that the page can load. */
export async function measureVideo(address: string) {
  const video = Object.assign(document.createElement('video'), { preload: 'metadata', muted: true, src: address });
  await until(video, 'loadedmetadata');
  if (video.duration === Number.POSITIVE_INFINITY) {
    // A recording made in the browser tells its length only once its end has been looked for.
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
