import { type RefObject, useEffect, useRef } from 'react';

/** What lies above the page, the topmost last: only there does the Tab key lead from one button to the next. */
const layers: HTMLElement[] = [];
const focus = (element: HTMLElement) => element.focus({ preventScroll: true });

window.addEventListener('focusin', ({ target }) => {
  const top = layers.at(-1);
  if (top && !top.contains(target as Node)) focus(top);
});

/**
 * Gives the keyboard to a layer for as long as it is shown. Left behind, the Enter key would press the button that
 * opened the layer once more.
 */
export function useKeyboardLayer(frame: RefObject<unknown>, enabled = true) {
  const openedBy = useRef<Element>(null);

  useEffect(() => {
    if (!enabled) return;
    const layer = frame.current as HTMLElement;
    // Back in sight after another screen, it still belongs to the button that opened it.
    openedBy.current ??= document.activeElement;
    const opener = openedBy.current;
    layers.push(layer);
    // Else a line would run around the whole window.
    layer.style.outline = 'none';
    if (!layer.contains(document.activeElement)) focus(layer);

    return () => {
      layers.splice(layers.indexOf(layer), 1);
      // A text field may open the layer whenever it gets the focus.
      if (opener instanceof HTMLElement && !opener.matches('input, textarea')) focus(opener);
    };
  }, [frame, enabled]);
}
