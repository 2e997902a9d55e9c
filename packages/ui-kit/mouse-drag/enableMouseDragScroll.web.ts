/*
 * Turns mouse drags on an element into scrolling. A press records where the drag starts, moves
 * beyond a small distance grab the element and set its scroll offset, and the release reports the
 * final speed. The handlers share one drag record, which is undefined between drags.
 */
import { ignoreNextClick } from './ignoreNextClick';

type MouseDragOptions = {
  horizontal: boolean;
  onGrab: () => void;
  /** Called with the final speed in pixels per millisecond. */
  onRelease: (speed: number) => void;
};

/**
 * Pixels the mouse has to travel before a press becomes a drag, so that a slightly shaky click
 * stays a click.
 */
const threshold = 4;

/**
 * Lets the user scroll an element by dragging it with the mouse, as with a finger. Returns a function that removes this
 * behavior.
 */
export function enableMouseDragScroll(scroller: HTMLElement, { horizontal, onGrab, onRelease }: MouseDragOptions) {
  const axis = horizontal ? 'scrollLeft' : 'scrollTop';
  const position = (event: PointerEvent) => (horizontal ? event.clientX : event.clientY);
  let drag: { start: PointerEvent; last: PointerEvent; offset: number; speed: number; isGrabbed: boolean } | undefined;

  function press(event: PointerEvent) {
    if (event.pointerType !== 'mouse' || event.button !== 0) return;
    drag = { start: event, last: event, offset: scroller[axis], speed: 0, isGrabbed: false };
  }

  function move(event: PointerEvent) {
    if (!drag) return;
    const distance = position(drag.start) - position(event);
    if (!drag.isGrabbed) {
      if (Math.abs(distance) < threshold) return;
      drag.isGrabbed = true;
      // Keeps the moves coming when the mouse leaves the element.
      scroller.setPointerCapture(event.pointerId);
      onGrab();
    }

    const time = event.timeStamp - drag.last.timeStamp;
    // Smooths the speed: 10 pixels in 10 ms give 0.7 after a standstill, then 0.91. Equal
    // timestamps would divide by zero.
    if (time > 0) drag.speed = 0.7 * ((position(drag.last) - position(event)) / time) + 0.3 * drag.speed;
    drag.last = event;
    scroller[axis] = drag.offset + distance;
  }

  function release(event: PointerEvent) {
    const released = drag;
    drag = undefined;
    if (!released?.isGrabbed) return;

    ignoreNextClick();
    // A mouse that rested for over 60 ms before the release passes on no speed.
    const hasStopped = event.timeStamp - released.last.timeStamp > 60;
    onRelease(hasStopped ? 0 : released.speed);
  }

  const listeners = new AbortController();
  const { signal } = listeners;
  scroller.addEventListener('pointerdown', press, { signal });
  scroller.addEventListener('pointermove', move, { signal });
  window.addEventListener('pointerup', release, { signal });
  window.addEventListener('pointercancel', release, { signal });
  return () => listeners.abort();
}
