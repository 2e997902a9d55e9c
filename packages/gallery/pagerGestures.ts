import { useNativeDriver } from '@pelloq/platform/system';
import {
  Animated,
  Easing,
  type GestureResponderEvent,
  PanResponder,
  type PanResponderGestureState,
} from 'react-native';
import { getPictureTransformAfterGesture, initialZoom, type PictureZoom, type Size } from './zoom';

export type PagerGestureOptions = {
  frame: Size;
  firstPage: number;
  lastPage: number;
  zoomable: boolean;
  /** Height of the video controls at the bottom of the window, where a drag doesn't turn the page. 0 for pictures. */
  controlsHeight: number;
};

type Fingers = { count: number; x: number; y: number; spread: number };

/**
 * Milliseconds for which a released swipe is assumed to continue at its last speed. The resulting position decides
 * which page is shown.
 */
const momentum = 150;
const doubleTapScale = 2.5;

/**
 * Creates the gesture handlers and animated values of a pager: swiping between pages, zooming and moving the current
 * one. Create it once per pager, not on every render.
 */
export function createPagerGestures(firstPage: number, onTurn: (page: number) => void) {
  const strip = new Animated.Value(0);
  const scale = new Animated.Value(1);
  const x = new Animated.Value(0);
  const y = new Animated.Value(0);

  let setup: PagerGestureOptions = {
    frame: { width: 0, height: 0 },
    firstPage: 0,
    lastPage: 0,
    zoomable: false,
    controlsHeight: 0,
  };
  let picture: Size | undefined;
  let page = firstPage;
  let offset = 0;
  let zoom = initialZoom;
  let fingers: Fingers | undefined;
  let isDragging = false;

  const animate = (value: Animated.Value, toValue: number) =>
    Animated.timing(value, { toValue, duration: 250, easing: Easing.out(Easing.cubic), useNativeDriver });

  function moveTo(targetPage: number) {
    const next = Math.max(setup.firstPage, Math.min(targetPage, setup.lastPage));
    offset = -next * setup.frame.width;
    animate(strip, offset).start();
    if (next === page) return;
    page = next;
    picture = undefined;
    applyZoom(initialZoom);
    onTurn(page);
  }

  function applyZoom(next: PictureZoom) {
    zoom = next;
    scale.setValue(zoom.scale);
    x.setValue(zoom.x);
    y.setValue(zoom.y);
  }

  const toOffsetFromCenter = ({ pageX, pageY }: { pageX: number; pageY: number }) => ({
    x: pageX - setup.frame.width / 2,
    y: pageY - setup.frame.height / 2,
  });

  function readFingers({ nativeEvent }: GestureResponderEvent): Fingers {
    const points = nativeEvent.touches.slice(0, 2).map(toOffsetFromCenter);
    const [first, second = first] = points;
    return {
      count: points.length,
      x: (first.x + second.x) / 2,
      y: (first.y + second.y) / 2,
      spread: Math.hypot(first.x - second.x, first.y - second.y),
    };
  }

  function shouldHandleDrag({ nativeEvent }: GestureResponderEvent, { dx, dy }: PanResponderGestureState) {
    if (setup.controlsHeight > 0 && nativeEvent.pageY > setup.frame.height - setup.controlsHeight) return false;
    if (setup.zoomable && (zoom.scale > 1 || nativeEvent.touches.length > 1)) return true;
    return setup.lastPage > setup.firstPage && Math.abs(dx) > 6 && Math.abs(dx) > 1.5 * Math.abs(dy);
  }

  /** Compares each event with the previous one, so that fingers can be added or lifted during a gesture. */
  function handleMove(event: GestureResponderEvent) {
    const last = fingers;
    fingers = readFingers(event);
    if (last?.count !== fingers.count) return;

    const dx = fingers.x - last.x;
    if (setup.zoomable && (zoom.scale > 1 || fingers.count > 1)) {
      const factor = fingers.count > 1 ? fingers.spread / last.spread : 1;
      const change = { factor, focus: last, dx, dy: fingers.y - last.y };
      applyZoom(getPictureTransformAfterGesture(zoom, change, setup.frame, picture ?? setup.frame));
      return;
    }
    const { width } = setup.frame;
    const isBeyondEnd = offset > -setup.firstPage * width || offset < -setup.lastPage * width;
    offset += isBeyondEnd ? dx / 3 : dx;
    strip.setValue(offset);
  }

  function handleRelease({ vx }: PanResponderGestureState) {
    // Browsers fire a click after a mouse drag. It must still see `isDragging`, so that it doesn't open the page.
    setTimeout(() => {
      isDragging = false;
    });
    const targetPosition = -(offset + (zoom.scale > 1 ? 0 : vx * momentum)) / setup.frame.width;
    moveTo(Math.max(page - 1, Math.min(Math.round(targetPosition), page + 1)));
  }

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: shouldHandleDrag,
    onPanResponderGrant: () => {
      isDragging = true;
      fingers = undefined;
      strip.stopAnimation(value => {
        offset = value;
      });
    },
    onPanResponderMove: handleMove,
    onPanResponderRelease: (_, gesture) => handleRelease(gesture),
    onPanResponderTerminate: (_, gesture) => handleRelease(gesture),
    // Prevents a surrounding list from taking over the gesture to scroll.
    onPanResponderTerminationRequest: () => false,
  });

  return {
    strip,
    zoom: { transform: [{ translateX: x }, { translateY: y }, { scale }] },
    panHandlers,
    isDragging: () => isDragging,
    turn() {
      if (!isDragging) moveTo(page + 1);
    },
    /** Zooms in on the tapped point, or zooms out if the picture is already enlarged. */
    toggleZoom(tap: { pageX: number; pageY: number }) {
      const change = { factor: zoom.scale > 1 ? 0 : doubleTapScale, focus: toOffsetFromCenter(tap) };
      zoom = getPictureTransformAfterGesture(zoom, change, setup.frame, picture ?? setup.frame);
      Animated.parallel([animate(scale, zoom.scale), animate(x, zoom.x), animate(y, zoom.y)]).start();
    },
    setPicture(size: Size) {
      picture = size;
    },
    setUp(next: PagerGestureOptions) {
      const isResized = next.frame.width !== setup.frame.width;
      setup = next;
      if (isResized && !isDragging) {
        offset = -page * next.frame.width;
        strip.setValue(offset);
      }
      if (page < next.firstPage || page > next.lastPage) moveTo(page);
    },
  };
}
