import { type GalleryItem, GalleryModal } from '@pelloq/gallery';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { ReactTestInstance } from 'react-test-renderer';

const frame = { x: 0, y: 0, width: 390, height: 844 };

/** Where a view begins and ends from left to right. Those that say nothing of it fill what holds them. */
function extentOf(view: ReactTestInstance | null): [start: number, end: number] {
  if (!view || String(view.type) === 'Modal') return [0, frame.width];
  const [start, end] = extentOf(view.parent);
  if (typeof view.type !== 'string') return [start, end];
  const { left = 0, width = end - start, transform = [] } = StyleSheet.flatten(view.props.style) ?? {};
  const shift = transform.find((step: object) => 'translateX' in step)?.translateX ?? 0;
  return [start + left + shift, start + left + shift + width];
}

/** Android asks each view from the outermost on whether the finger is within it, and none inside of one that says no. */
function takesTouches(view: ReactTestInstance | null): boolean {
  if (!view || String(view.type) === 'Modal') return true;
  const [start, end] = extentOf(view);
  const middle = frame.width / 2;
  return start <= middle && middle < end && takesTouches(view.parent);
}

/** Opens the viewer, and gives it its size. */
function view(data: GalleryItem[], initialIndex = 0) {
  render(
    <SafeAreaInsetsContext value={{ top: 24, bottom: 48, left: 0, right: 0 }}>
      <GalleryModal visible data={data} initialIndex={initialIndex} />
    </SafeAreaInsetsContext>,
  );
  const layout = screen.UNSAFE_root.findAll(({ type, props }) => String(type) === 'View' && props.onLayout)[0];
  // What has moved is drawn there the next time.
  for (const drawn of [frame, { ...frame }]) fireEvent(layout, 'layout', { nativeEvent: { layout: drawn } });
}

test('on Android the controls of each film can be reached, and stand above the phone’s own bar', () => {
  view(
    [1, 2, 3].map(film => ({ type: 'video', uri: `file:///cache/${film}.mp4` })),
    2,
  );
  const views = screen.UNSAFE_getAllByType('ViewManagerAdapter_ExpoVideo_SurfaceVideoView' as never);
  expect(views.map(takesTouches)).toEqual([false, true]);
  expect(StyleSheet.flatten(views[1].props.style)).toMatchObject({ marginBottom: 48 });
});

test('a picture too large for Android to draw is shown smaller', () => {
  jest.spyOn(Image, 'getSize').mockImplementation();
  view([{ type: 'image', uri: 'https://files.example/plan.jpg' }]);
  const picture = () => screen.UNSAFE_getByType(Image);
  fireEvent(picture(), 'load');
  fireEvent(picture(), 'error');
  expect(picture().props.resizeMethod).toBe('resize');
  expect(screen.queryByText('图片加载失败')).toBeNull();
  fireEvent(picture(), 'error');
  screen.getByText('图片加载失败');
});

test('a signature without a ground of its own stands on white', () => {
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation(((_: string, tell: (...size: number[]) => void) => tell(780, 400)) as typeof Image.getSize);
  view([{ type: 'image', uri: 'https://files.example/signature.png' }]);
  fireEvent(screen.UNSAFE_getByType(Image), 'load');
  const [ground] = screen.UNSAFE_root.findAll(
    ({ type, props }) => String(type) === 'View' && StyleSheet.flatten(props.style)?.backgroundColor === '#fff',
  );
  expect(StyleSheet.flatten(ground.props.style)).toMatchObject({
    marginHorizontal: 0,
    marginVertical: (844 - 200) / 2,
  });
});
