import { useNativeDriver } from '@pelloq/platform/system';
import {
  Animated,
  Easing,
  type GestureResponderEvent,
  PanResponder,
  type PanResponderGestureState,
} from 'react-native';
import { changeZoom, noZoom, type Size, type Zoom } from './zoom';

export type PagerSetup = {
  frame: Size;
  firstPage: number;
  lastPage: number;
  zoomable: boolean;
  /** Height of a video's controls at the bottom of the window, where a drag doesn't turn the page. 0 without controls. */
  ownControls: number;
};

type Fingers = { count: number; x: number; y: number; spread: number };

/** How far a released strip runs on, as the time in milliseconds at its last speed. */
const momentum = 150;
const doubleTapScale = 2.5;

/** Moves a strip of pages and zooms the one in sight, by fingers and by command. It outlives the drawings of its pager. */
export function createPagerMotion(firstPage: number, onTurn: (page: number) => void) {
  const strip = new Animated.Value(0);
  const scale = new Animated.Value(1);
  const x = new Animated.Value(0);
  const y = new Animated.Value(0);

  let setup: PagerSetup = {
    frame: { width: 0, height: 0 },
    firstPage: 0,
    lastPage: 0,
    zoomable: false,
    ownControls: 0,
  };
  let picture: Size | undefined;
  let page = firstPage;
  let offset = 0;
  let zoom = noZoom;
  let fingers: Fingers | undefined;
  let isHeld = false;

  const animate = (value: Animated.Value, toValue: number) =>
    Animated.timing(value, { toValue, duration: 250, easing: Easing.out(Easing.cubic), useNativeDriver });

  function moveTo(wanted: number) {
    const next = Math.max(setup.firstPage, Math.min(wanted, setup.lastPage));
    offset = -next * setup.frame.width;
    animate(strip, offset).start();
    if (next === page) return;
    page = next;
    picture = undefined;
    showZoom(noZoom);
    onTurn(page);
  }

  function showZoom(next: Zoom) {
    zoom = next;
    scale.setValue(zoom.scale);
    x.setValue(zoom.x);
    y.setValue(zoom.y);
  }

  const fromCentre = ({ pageX, pageY }: { pageX: number; pageY: number }) => ({
    x: pageX - setup.frame.width / 2,
    y: pageY - setup.frame.height / 2,
  });

  function readFingers({ nativeEvent }: GestureResponderEvent): Fingers {
    const points = nativeEvent.touches.slice(0, 2).map(fromCentre);
    const [first, second = first] = points;
    return {
      count: points.length,
      x: (first.x + second.x) / 2,
      y: (first.y + second.y) / 2,
      spread: Math.hypot(first.x - second.x, first.y - second.y),
    };
  }

  function isMeant({ nativeEvent }: GestureResponderEvent, { dx, dy }: PanResponderGestureState) {
    if (setup.ownControls > 0 && nativeEvent.pageY > setup.frame.height - setup.ownControls) return false;
    if (setup.zoomable && (zoom.scale > 1 || nativeEvent.touches.length > 1)) return true;
    return setup.lastPage > setup.firstPage && Math.abs(dx) > 6 && Math.abs(dx) > 1.5 * Math.abs(dy);
  }

  /** From event to event, so that fingers may come and go under way. */
  function follow(event: GestureResponderEvent) {
    const last = fingers;
    fingers = readFingers(event);
    if (last?.count !== fingers.count) return;

    const dx = fingers.x - last.x;
    if (setup.zoomable && (zoom.scale > 1 || fingers.count > 1)) {
      const factor = fingers.count > 1 ? fingers.spread / last.spread : 1;
      const change = { factor, focus: last, dx, dy: fingers.y - last.y };
      showZoom(changeZoom(zoom, change, setup.frame, picture ?? setup.frame));
      return;
    }
    const { width } = setup.frame;
    const isBeyondEnd = offset > -setup.firstPage * width || offset < -setup.lastPage * width;
    offset += isBeyondEnd ? dx / 3 : dx;
    strip.setValue(offset);
  }

  function release({ vx }: PanResponderGestureState) {
    // A browser still sends the click that ends a drag by mouse.
    setTimeout(() => {
      isHeld = false;
    });
    const aim = -(offset + (zoom.scale > 1 ? 0 : vx * momentum)) / setup.frame.width;
    moveTo(Math.max(page - 1, Math.min(Math.round(aim), page + 1)));
  }

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: isMeant,
    onPanResponderGrant: () => {
      isHeld = true;
      fingers = undefined;
      strip.stopAnimation(value => {
        offset = value;
      });
    },
    onPanResponderMove: follow,
    onPanResponderRelease: (_, gesture) => release(gesture),
    onPanResponderTerminate: (_, gesture) => release(gesture),
    // A list around the strip would like to scroll.
    onPanResponderTerminationRequest: () => false,
  });

  return {
    strip,
    zoom: { transform: [{ translateX: x }, { translateY: y }, { scale }] },
    panHandlers,
    isHeld: () => isHeld,
    turn() {
      if (!isHeld) moveTo(page + 1);
    },
    /** Enlarges the picture around the point that was tapped, or fits it again. */
    toggleZoom(tap: { pageX: number; pageY: number }) {
      const change = { factor: zoom.scale > 1 ? 0 : doubleTapScale, focus: fromCentre(tap) };
      zoom = changeZoom(zoom, change, setup.frame, picture ?? setup.frame);
      Animated.parallel([animate(scale, zoom.scale), animate(x, zoom.x), animate(y, zoom.y)]).start();
    },
    setPicture(size: Size) {
      picture = size;
    },
    setUp(next: PagerSetup) {
      const isResized = next.frame.width !== setup.frame.width;
      setup = next;
      if (isResized && !isHeld) {
        offset = -page * next.frame.width;
        strip.setValue(offset);
      }
      if (page < next.firstPage || page > next.lastPage) moveTo(page);
    },
  };
}
