type DriveOptions = {
  horizontal: boolean;
  step: number;
  paging: boolean;
  onPass: (index: number) => void;
  onRest: (index: number) => void;
};

const restDelay = 120;
/** How far a released drag runs on, as the time at its last speed. */
const momentum = 250;

/**
 * Adds to a scrolling element what a browser leaves out: dragging with the mouse, moving by keys, and word of the stops
 * that it passes and rests at. Touch, the mouse wheel and snapping stay the browser's own.
 */
export function driveScroller(scroller: HTMLElement, { horizontal, step, paging, onPass, onRest }: DriveOptions) {
  const axis = horizontal ? 'scrollLeft' : 'scrollTop';
  const snapping = horizontal ? 'x mandatory' : 'y mandatory';
  const listeners = new AbortController();
  let isMoving = false;
  let isHeld = false;
  let standing = scroller[axis];
  let passed = stopNear(standing);
  let restTimer = 0;
  let frame = 0;
  /** The stop that an animation of ours is on its way to. */
  let goal: number | undefined;
  let drag: AbortController | undefined;

  function stopNear(offset: number) {
    const last = horizontal
      ? scroller.scrollWidth - scroller.clientWidth
      : scroller.scrollHeight - scroller.clientHeight;
    return Math.round(Math.max(0, Math.min(offset, last)) / step);
  }

  function scrolled() {
    if (!isMoving && scroller[axis] === standing) return;
    isMoving = true;
    const stop = stopNear(scroller[axis]);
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
    const stop = stopNear(scroller[axis]);
    if (Math.abs(scroller[axis] - stop * step) >= 1) return glideTo(stop);

    isMoving = false;
    onRest(stop);
  }

  function glideTo(stop: number, speed = 0) {
    halt();
    goal = stop;
    // Snapping would pull at every frame.
    scroller.style.scrollSnapType = 'none';
    const from = scroller[axis];
    const distance = stop * step - from;
    const duration = Math.max(200, Math.min(speed ? (3 * distance) / speed : 0, 900));
    const begin = performance.now();

    const advance = (now: number) => {
      const left = Math.max(0, 1 - Math.max(0, now - begin) / duration);
      scroller[axis] = from + distance * (1 - left ** 3);
      if (left > 0) {
        frame = requestAnimationFrame(advance);
        return;
      }
      goal = undefined;
      scroller.style.scrollSnapType = snapping;
    };
    frame = requestAnimationFrame(advance);
  }

  function halt() {
    cancelAnimationFrame(frame);
    goal = undefined;
  }

  /** A press elsewhere, such as on a confirm button, must find the choice that was made last. */
  function finish() {
    if (goal !== undefined) {
      isMoving = true;
      scroller[axis] = goal * step;
      scroller.style.scrollSnapType = snapping;
      halt();
    }
    rest();
  }

  function startDrag(down: PointerEvent) {
    halt();
    if (down.pointerType !== 'mouse' || down.button !== 0) return;

    drag = new AbortController();
    const { signal } = drag;
    const pointer = (event: PointerEvent) => (horizontal ? event.clientX : event.clientY);
    const startOffset = scroller[axis];
    const startStop = stopNear(startOffset);
    let last = down;
    let speed = 0;

    const move = (event: PointerEvent) => {
      if (!isHeld) {
        if (Math.abs(pointer(event) - pointer(down)) < 4) return;
        isHeld = true;
        scroller.setPointerCapture(event.pointerId);
        scroller.style.scrollSnapType = 'none';
      }
      const time = event.timeStamp - last.timeStamp;
      if (time > 0) speed = 0.7 * ((pointer(last) - pointer(event)) / time) + 0.3 * speed;
      last = event;
      scroller[axis] = startOffset + pointer(down) - pointer(event);
    };

    const release = (event: PointerEvent) => {
      drag?.abort();
      if (!isHeld) return;
      isHeld = false;
      // The click that follows was meant for the drag, not for what lies under the pointer.
      const swallow = (click: Event) => click.stopPropagation();
      scroller.addEventListener('click', swallow, { capture: true, once: true });
      setTimeout(() => scroller.removeEventListener('click', swallow, { capture: true }));

      if (event.timeStamp - last.timeStamp > 60) speed = 0;
      const landing = stopNear(scroller[axis] + speed * momentum);
      glideTo(paging ? Math.max(startStop - 1, Math.min(landing, startStop + 1)) : landing, speed);
      waitForRest();
    };

    scroller.addEventListener('pointermove', move, { signal });
    window.addEventListener('pointerup', release, { signal });
    window.addEventListener('pointercancel', release, { signal });
  }

  function pressKey(event: KeyboardEvent) {
    const steps: Record<string, number> = horizontal ? { ArrowLeft: -1, ArrowRight: 1 } : { ArrowUp: -1, ArrowDown: 1 };
    if (!paging) Object.assign(steps, { PageUp: -4, PageDown: 4, Home: -Infinity, End: Infinity });
    if (event.altKey || event.ctrlKey || event.metaKey || !(event.key in steps)) return;
    event.preventDefault();
    moveBy(steps[event.key]);
  }

  /** Left to the browser, one notch of a mouse wheel would skip rows and never turn a page. */
  function turnWheel(event: WheelEvent) {
    const isNotch = event.deltaMode === WheelEvent.DOM_DELTA_LINE || [100, 120].includes(Math.abs(event.deltaY));
    if (horizontal || !isNotch) return halt();
    event.preventDefault();
    moveBy(Math.sign(event.deltaY));
  }

  function moveBy(stops: number) {
    glideTo(stopNear(((goal ?? stopNear(scroller[axis])) + stops) * step));
  }

  const on = <Type extends keyof HTMLElementEventMap>(
    type: Type,
    listener: (event: HTMLElementEventMap[Type]) => void,
  ) => scroller.addEventListener(type, listener, { signal: listeners.signal, passive: type.startsWith('touch') });

  scroller.style.scrollSnapType = snapping;
  on('scroll', scrolled);
  on('wheel', turnWheel);
  on('pointerdown', startDrag);
  on('keydown', pressKey);
  on('blur', finish);
  on('mousedown', event => {
    // Keeps text from being selected by a drag, and the focus off rows that scroll away.
    event.preventDefault();
    scroller.focus({ preventScroll: true });
  });
  on('touchstart', () => {
    isHeld = true;
  });
  for (const type of ['touchend', 'touchcancel'] as const) {
    on(type, () => {
      isHeld = false;
      waitForRest();
    });
  }

  return {
    glideTo,
    /** Stands at a stop at once, unless the user is scrolling. */
    standAt(stop: number) {
      if (isMoving || isHeld) return;
      scroller[axis] = stop * step;
      standing = scroller[axis];
      passed = stop;
    },
    detach() {
      listeners.abort();
      drag?.abort();
      halt();
      clearTimeout(restTimer);
    },
  };
}
