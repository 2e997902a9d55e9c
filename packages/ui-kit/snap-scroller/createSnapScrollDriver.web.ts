import { enableMouseDragScroll } from '../mouse-drag/enableMouseDragScroll';

type DriveOptions = {
  horizontal: boolean;
  step: number;
  paging: boolean;
  onPass: (index: number) => void;
  onRest: (index: number) => void;
};

/** Time in milliseconds without a scroll event after which a scroll has ended. */
const restDelay = 120;
/**
 * Milliseconds for which a released drag is assumed to continue at its last speed. The resulting position decides which
 * snap point comes next.
 */
const momentum = 250;

/**
 * Adds scrolling features that browsers lack: dragging with the mouse, moving by one snap point with keys or the mouse
 * wheel, and callbacks for passed and final snap points. Touch scrolling and snapping are still native.
 */
export function createSnapScrollDriver(
  scroller: HTMLElement,
  { horizontal, step, paging, onPass, onRest }: DriveOptions,
) {
  const axis = horizontal ? 'scrollLeft' : 'scrollTop';
  const snapping = horizontal ? 'x mandatory' : 'y mandatory';
  let lastStop = 0;
  /** Scroll offset that the last `jumpTo` has set. */
  let placedOffset = scroller[axis];
  /** Last snap point that was reported by `onPass` or set by `jumpTo`. */
  let passed = 0;
  let isMoving = false;
  let isTouched = false;
  let restTimer = 0;
  /** Id of the running animation's next frame. */
  let frame = 0;
  /** Target snap point of the running animation. */
  let target: number | undefined;

  const clamp = (stop: number) => Math.max(0, Math.min(stop, lastStop));
  const nearestStop = () => clamp(Math.round(scroller[axis] / step));

  function handleScroll() {
    if (!isMoving && scroller[axis] === placedOffset) return;
    isMoving = true;
    const stop = nearestStop();
    if (stop !== passed) {
      passed = stop;
      onPass(stop);
    }
    restartRestTimer();
  }

  function restartRestTimer() {
    clearTimeout(restTimer);
    restTimer = window.setTimeout(rest, restDelay);
  }

  function rest() {
    clearTimeout(restTimer);
    if (!isMoving || isTouched) return;
    const stop = nearestStop();
    if (Math.abs(scroller[axis] - stop * step) >= 1) return animateTo(stop);

    isMoving = false;
    onRest(stop);
  }

  function animateTo(stop: number, speed = 0) {
    stopAnimation();
    target = stop;
    // Turns off native snapping, which would interfere with every frame of the animation.
    scroller.style.scrollSnapType = 'none';
    const start = scroller[axis];
    const distance = stop * step - start;
    // A cubic ease-out starts at three times its average speed. This duration makes it start at the speed of the
    // released drag.
    const duration = Math.max(200, Math.min(speed ? (3 * distance) / speed : 0, 900));
    const startTime = performance.now();

    function advance(now: number) {
      const left = 1 - Math.max(0, Math.min((now - startTime) / duration, 1));
      scroller[axis] = start + distance * (1 - left ** 3);
      if (left > 0) frame = requestAnimationFrame(advance);
      else endAnimation();
    }
    frame = requestAnimationFrame(advance);
  }

  function endAnimation() {
    stopAnimation();
    scroller.style.scrollSnapType = snapping;
  }

  function stopAnimation() {
    cancelAnimationFrame(frame);
    target = undefined;
  }

  function settle() {
    if (isTouched || (!isMoving && target === undefined)) return;
    isMoving = true;
    scroller[axis] = (target ?? nearestStop()) * step;
    endAnimation();
    rest();
  }

  const moveBy = (stops: number) => animateTo(clamp((target ?? nearestStop()) + stops));

  function pressKey(event: KeyboardEvent) {
    const moves: Record<string, number> = horizontal ? { ArrowLeft: -1, ArrowRight: 1 } : { ArrowUp: -1, ArrowDown: 1 };
    if (!paging) Object.assign(moves, { PageUp: -4, PageDown: 4, Home: -Infinity, End: Infinity });
    if (event.altKey || event.ctrlKey || event.metaKey || !(event.key in moves)) return;
    event.preventDefault();
    moveBy(moves[event.key]);
  }

  /**
   * Moves by one snap point per notch of the mouse wheel. Natively, one notch would skip rows in a picker and never
   * turn a page. Other deltas come from touchpads and are left to the browser.
   */
  function turnWheel(event: WheelEvent) {
    const isNotch = event.deltaMode === WheelEvent.DOM_DELTA_LINE || [100, 120].includes(Math.abs(event.deltaY));
    if (horizontal || !isNotch) return stopAnimation();
    event.preventDefault();
    moveBy(Math.sign(event.deltaY));
  }

  function startTouch() {
    stopAnimation();
    isTouched = true;
  }

  function endTouch() {
    isTouched = false;
    restartRestTimer();
  }

  const listeners = new AbortController();
  const { signal } = listeners;
  scroller.style.scrollSnapType = snapping;
  scroller.addEventListener('scroll', handleScroll, { signal });
  scroller.addEventListener('touchstart', startTouch, { signal, passive: true });
  scroller.addEventListener('touchend', endTouch, { signal });
  scroller.addEventListener('touchcancel', endTouch, { signal });
  scroller.addEventListener('wheel', turnWheel, { signal, passive: false });
  scroller.addEventListener('keydown', pressKey, { signal });
  scroller.addEventListener(
    'blur',
    () => {
      scroller.style.outline = '';
      settle();
    },
    { signal },
  );
  scroller.addEventListener(
    'mousedown',
    event => {
      stopAnimation();
      // Prevents text selection, and keeps the focus off rows, which may scroll out of view.
      event.preventDefault();
      // Hides the focus outline, which is only useful for keyboard users.
      scroller.style.outline = 'none';
      scroller.focus({ preventScroll: true });
    },
    { signal },
  );

  let dragStartStop = 0;
  const removeMouseDrag = enableMouseDragScroll(scroller, {
    horizontal,
    onGrab() {
      startTouch();
      dragStartStop = nearestStop();
      scroller.style.scrollSnapType = 'none';
    },
    onRelease(speed) {
      endTouch();
      const landing = Math.round((scroller[axis] + speed * momentum) / step);
      animateTo(clamp(paging ? Math.max(dragStartStop - 1, Math.min(landing, dragStartStop + 1)) : landing), speed);
    },
  });

  return {
    animateTo,
    settle,

    /** Jumps to one of `count` snap points without animation, unless the user is scrolling. */
    jumpTo(stop: number, count: number) {
      lastStop = count - 1;
      if (isMoving || isTouched) return;
      scroller[axis] = stop * step;
      placedOffset = scroller[axis];
      passed = stop;
    },

    detach() {
      listeners.abort();
      removeMouseDrag();
      stopAnimation();
      clearTimeout(restTimer);
    },
  };
}
