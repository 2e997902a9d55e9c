/*
 * Renders the platform's video view and album image, and checks what reaches the simulated player
 * and the native views. The first test drives the player from both sides: through the ref's
 * methods, and by events as the phone would send them. The second checks where a video's first
 * frame comes from: the system's own drawing, or a player that has to be released afterwards.
 */
import { AssetImage } from '@pelloq/platform/album';
import { type VideoHandle, VideoView } from '@pelloq/platform/video';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { Platform } from 'react-native';
import { VideoPlayer } from '../mocks/video';

test('plays a video automatically or by method call, and reports its end and errors', () => {
  const play = jest.spyOn(VideoPlayer.prototype, 'play');
  const video = createRef<VideoHandle>();
  const onEnd = jest.fn();
  const onError = jest.fn();
  render(<VideoView ref={video} uri="/cache/验收 1.mp4" autoPlay loop {...{ onEnd, onError }} />);
  // The view makes its player itself, so the test takes it from the `this` of the first `play`
  // call, which `autoPlay` causes.
  const player = play.mock.contexts[0] as VideoPlayer;
  expect(player).toMatchObject({
    source: { uri: 'file:///cache/%E9%AA%8C%E6%94%B6%201.mp4' },
    playing: true,
    loop: true,
    muted: false,
  });
  const view = screen.UNSAFE_getByType('ViewManagerAdapter_ExpoVideo_SurfaceVideoView' as never);
  expect(view.props).toMatchObject({ nativeControls: true, contentFit: 'contain' });

  video.current?.pause();
  expect(player.playing).toBe(false);
  video.current?.play();
  expect(player.playing).toBe(true);

  act(() => player.emit('playToEnd'));
  expect(onEnd).toHaveBeenCalledTimes(1);
  act(() => player.emit('statusChange', { status: 'error', error: { message: 'unreadable' } }));
  expect(onError).toHaveBeenCalledWith(new Error('unreadable'));
});

test.each<[typeof Platform.OS, film: string, drawnBySystem: boolean]>([
  ['ios', 'ph://1', true],
  ['ios', 'file:///cache/recording.mp4', false],
  ['android', 'file:///cache/recording.mp4', true],
  ['android', 'https://files.example/recording.mp4', false],
])('on %s shows the first frame of %s as a thumbnail', async (system, film, drawnBySystem) => {
  jest.replaceProperty(Platform, 'OS', system);
  // Spying on a method that is still spied on returns the same spy, so calls from the row before
  // must not count here.
  const release = jest.spyOn(VideoPlayer.prototype, 'release').mockClear();
  render(<AssetImage asset={{ identifier: film, type: 'video' }} />);
  const source = () => screen.UNSAFE_getByType('ViewManagerAdapter_ExpoImage' as never).props.source;
  // A player gives thumbnails only once its source has loaded, hence the wait. Its frame reaches
  // the image as a shared object's id, a number.
  await waitFor(() => expect(source()).toEqual(drawnBySystem ? [{ uri: film }] : expect.any(Number)));
  // Each player uses much memory, and an album can contain many videos.
  expect(release).toHaveBeenCalledTimes(drawnBySystem ? 0 : 1);
});
