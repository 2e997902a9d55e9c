/*
 * Tests the picture viewer without a real layout. The view helper renders it and sends the size of
 * the screen, after which positions are worked out from the styles of a view and its parents. This
 * shows which video can be touched, while the tests of pictures send load and error events by
 * hand.
 */
import { type GalleryItem, GalleryModal } from '@pelloq/gallery';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { ReactTestInstance } from 'react-test-renderer';

/**
 * The expected numbers below derive from this size, so changing it changes them too.
 */
const frame = { x: 0, y: 0, width: 390, height: 844 };

/** Returns the left and right edge of a view on the screen. Views without a size fill their parent. */
function getHorizontalRange(openViewer: ReactTestInstance | null): [start: number, end: number] {
  if (!openViewer || String(openViewer.type) === 'Modal') return [0, frame.width];
  const [start, end] = getHorizontalRange(openViewer.parent);
  // Only host views, whose type is a string, take up space. Components in between pass on the
  // range of their parent.
  if (typeof openViewer.type !== 'string') return [start, end];
  // In a parent from 0 to 390, a view with left 390 and translateX -780 but no width lies from
  // -390 to 0, one page left of the screen.
  const { left = 0, width = end - start, transform = [] } = StyleSheet.flatten(openViewer.props.style) ?? {};
  const shift = transform.find((step: object) => 'translateX' in step)?.translateX ?? 0;
  return [start + left + shift, start + left + shift + width];
}

/**
 * Whether a touch at the centre of the screen reaches a view. Android ignores touches outside the bounds of any parent.
 */
function canReceiveTouches(view: ReactTestInstance | null): boolean {
  if (!view || String(view.type) === 'Modal') return true;
  // The range includes its start but not its end. With the middle at 195, a view from 195 to 585
  // is hit and its neighbour from -195 to 195 isn't, so adjacent pages can't both count.
  const [start, end] = getHorizontalRange(view);
  const middle = frame.width / 2;
  return start <= middle && middle < end && canReceiveTouches(view.parent);
}

/** Renders the picture viewer and sends it its layout. */
function view(data: GalleryItem[], initialIndex = 0) {
  render(
    <SafeAreaInsetsContext value={{ top: 24, bottom: 48, left: 0, right: 0 }}>
      <GalleryModal visible data={data} initialIndex={initialIndex} />
    </SafeAreaInsetsContext>,
  );
  // findAll goes through the tree from the outside in, so the first match is the outermost view
  // that listens for its layout.
  const layout = screen.UNSAFE_root.findAll(({ type, props }) => String(type) === 'View' && props.onLayout)[0];
  // Sends the layout twice, because views that have moved are only updated at the next layout event.
  for (const layoutEvent of [frame, { ...frame }])
    fireEvent(layout, 'layout', { nativeEvent: { layout: layoutEvent } });
}

test('keeps the video controls touchable on Android and above the navigation bar', () => {
  view(
    [1, 2, 3].map(film => ({ type: 'video', uri: `file:///cache/${film}.mp4` })),
    2,
  );
  const views = screen.UNSAFE_getAllByType('ViewManagerAdapter_ExpoVideo_SurfaceVideoView' as never);
  // The viewer starts at the last of three videos, and two are expected to be rendered. The first
  // of them lies off the centre, and the second is the one on display.
  expect(views.map(canReceiveTouches)).toEqual([false, true]);
  expect(StyleSheet.flatten(views[1].props.style)).toMatchObject({ marginBottom: 48 });
});

test('resizes pictures that are too large for Android', () => {
  // The mock never calls back, so the viewer doesn't learn the size of the picture and nothing is
  // requested from the network.
  jest.spyOn(Image, 'getSize').mockImplementation();
  view([{ type: 'image', uri: 'https://files.example/plan.jpg' }]);
  // A function, because the picture has to be looked up again after the events have changed its
  // props.
  const picture = () => screen.UNSAFE_getByType(Image);
  fireEvent(picture(), 'load');
  // The first error has to lead to another attempt with resizing instead of the message. Only the
  // second error shows that loading failed.
  fireEvent(picture(), 'error');
  expect(picture().props.resizeMethod).toBe('resize');
  expect(screen.queryByText('图片加载失败')).toBeNull();
  fireEvent(picture(), 'error');
  screen.getByText('图片加载失败');
});

test('displays a transparent picture on a white background', () => {
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation(((_: string, callback: (...size: number[]) => void) =>
      callback(780, 400)) as typeof Image.getSize);
  view([{ type: 'image', uri: 'https://files.example/signature.png' }]);
  fireEvent(screen.UNSAFE_getByType(Image), 'load');
  const [ground] = screen.UNSAFE_root.findAll(
    ({ type, props }) => String(type) === 'View' && StyleSheet.flatten(props.style)?.backgroundColor === '#fff',
  );
  // The picture of 780 x 400 is scaled by half to fit the width of 390, which makes it 200 high.
  // That leaves no margin at the sides and (844 - 200) / 2 = 322 above and below, so the white
  // ground covers just the picture.
  expect(StyleSheet.flatten(ground.props.style)).toMatchObject({
    marginHorizontal: 0,
    marginVertical: (844 - 200) / 2,
  });
});
