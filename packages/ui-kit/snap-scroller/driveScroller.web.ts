import { dragByMouse } from '../mouse-drag/dragByMouse';

type DriveOptions = {
  horizontal: boolean;
  step: number;
  paging: boolean;
  onPass: (index: number) => void;
  onRest: (index: number) => void;
};

/** Milliseconds without a scroll event after which a scroller is at rest. */
const restDelay = 120;
/** How far a released drag runs on: as far as its last speed leads in so many milliseconds. */
const momentum = 250;

/**
 * Adds to a scrolling element what a browser leaves out: dragging by mouse, moving by keys and by notches of the mouse
 * wheel, and word of the stops that it passes and rests at. Touch and snapping stay the browser's own.
 */
export function driveScroller(scroller: HTMLElement, { horizontal, step, paging, onPass, onRest }: DriveOptions) {
  const axis = horizontal ? 'scrollLeft' : 'scrollTop';
  const snapping = horizontal ? 'x mandatory' : 'y mandatory';
  let lastStop = 0;
  /** Where the owner has placed the scroller, and the stop last told of. */
  let standing = scroller[axis];
  let passed = 0;
  let isMoving = false;
  let isHeld = false;
  let restTimer = 0;
  /** The animation under way, and the stop that it leads to. */
  let frame = 0;
  let goal: number | undefined;

  const clamp = (stop: number) => Math.max(0, Math.min(stop, lastStop));
  const nearestStop = () => clamp(Math.round(scroller[axis] / step));

  function scrolled() {
    if (!isMoving && scroller[axis] === standing) return;
    isMoving = true;
    const stop = nearestStop();
    if (stop !== passed) {
      passed = stop;
      onPass(stop);
    }
    waitForRest();
  }

  function waitForRest() {
    clearTimeout(restTimer);
    restTimer = window.setTimeout(rest, restDelay);
  }

  function rest() {
    clearTimeout(restTimer);
    if (!isMoving || isHeld) return;
    const stop = nearestStop();
    if (Math.abs(scroller[axis] - stop * step) >= 1) return glideTo(stop);

    isMoving = false;
    onRest(stop);
  }

  function glideTo(stop: number, speed = 0) {
    halt();
    goal = stop;
    // Snapping would pull at every frame.
    scroller.style.scrollSnapType = 'none';
    const start = scroller[axis];
    const distance = stop * step - start;
    // Slowing down by the cube begins at three times the average speed: that of the hand, where there is one.
    const duration = Math.max(200, Math.min(speed ? (3 * distance) / speed : 0, 900));
    const startTime = performance.now();

    function advance(now: number) {
      const left = 1 - Math.max(0, Math.min((now - startTime) / duration, 1));
      scroller[axis] = start + distance * (1 - left ** 3);
      if (left > 0) frame = requestAnimationFrame(advance);
      else land();
    }
    frame = requestAnimationFrame(advance);
  }

  function land() {
    halt();
    scroller.style.scrollSnapType = snapping;
  }

  function halt() {
    cancelAnimationFrame(frame);
    goal = undefined;
  }

  function settle() {
    if (isHeld || (!isMoving && goal === undefined)) return;
    isMoving = true;
    scroller[axis] = (goal ?? nearestStop()) * step;
    land();
    rest();
  }

  const moveBy = (stops: number) => glideTo(clamp((goal ?? nearestStop()) + stops));

  function pressKey(event: KeyboardEvent) {
    const moves: Record<string, number> = horizontal ? { ArrowLeft: -1, ArrowRight: 1 } : { ArrowUp: -1, ArrowDown: 1 };
    if (!paging) Object.assign(moves, { PageUp: -4, PageDown: 4, Home: -Infinity, End: Infinity });
    if (event.altKey || event.ctrlKey || event.metaKey || !(event.key in moves)) return;
    event.preventDefault();
    moveBy(moves[event.key]);
  }

  /** Left to the browser, one notch would skip rows and never turn a page; other deltas come from touchpads. */
  function turnWheel(event: WheelEvent) {
    const isNotch = event.deltaMode === WheelEvent.DOM_DELTA_LINE || [100, 120].includes(Math.abs(event.deltaY));
    if (horizontal || !isNotch) return halt();
    event.preventDefault();
    moveBy(Math.sign(event.deltaY));
  }

  function hold() {
    halt();
    isHeld = true;
  }

  function letGo() {
    isHeld = false;
    waitForRest();
  }

  const listeners = new AbortController();
  const { signal } = listeners;
  scroller.style.scrollSnapType = snapping;
  scroller.addEventListener('scroll', scrolled, { signal });
  scroller.addEventListener('touchstart', hold, { signal, passive: true });
  scroller.addEventListener('touchend', letGo, { signal });
  scroller.addEventListener('touchcancel', letGo, { signal });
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
      halt();
      // Keeps text from being selected, and the focus off rows that may scroll away.
      event.preventDefault();
      // The frame around what has the focus is for the keyboard.
      scroller.style.outline = 'none';
      scroller.focus({ preventScroll: true });
    },
    { signal },
  );

  let grabbedAt = 0;
  const endDragging = dragByMouse(scroller, {
    horizontal,
    onGrab() {
      hold();
      grabbedAt = nearestStop();
      scroller.style.scrollSnapType = 'none';
    },
    onRelease(speed) {
      letGo();
      const landing = Math.round((scroller[axis] + speed * momentum) / step);
      glideTo(clamp(paging ? Math.max(grabbedAt - 1, Math.min(landing, grabbedAt + 1)) : landing), speed);
    },
  });

  return {
    glideTo,
    settle,

    /** Stands at one of `count` stops at once, unless the user is scrolling. */
    standAt(stop: number, count: number) {
      lastStop = count - 1;
      if (isMoving || isHeld) return;
      scroller[axis] = stop * step;
      standing = scroller[axis];
      passed = stop;
    },

    detach() {
      listeners.abort();
      endDragging();
      halt();
      clearTimeout(restTimer);
    },
  };
}
