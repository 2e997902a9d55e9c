import { type RefObject, useEffect, useRef } from 'react';

/**
 * Open layers above the page, from the lowest to the topmost. The Tab key moves the focus only within the topmost one.
 */
const layers: HTMLElement[] = [];
const focus = (element: HTMLElement) => element.focus({ preventScroll: true });

window.addEventListener('focusin', ({ target }) => {
  const top = layers.at(-1);
  if (top && !top.contains(target as Node)) focus(top);
});

/**
 * Keeps the keyboard focus inside a layer while it is open. Otherwise the Enter key would press the button that opened
 * the layer again.
 */
export function useKeyboardLayer(frame: RefObject<unknown>, enabled = true) {
  const openedBy = useRef<Element>(null);

  useEffect(() => {
    if (!enabled) return;
    const layer = frame.current as HTMLElement;
    // A layer that reappears after another screen still belongs to the button that originally opened it.
    openedBy.current ??= document.activeElement;
    const opener = openedBy.current;
    layers.push(layer);
    // Otherwise browsers show a focus outline around the whole window.
    layer.style.outline = 'none';
    if (!layer.contains(document.activeElement)) focus(layer);

    return () => {
      layers.splice(layers.indexOf(layer), 1);
      // Doesn't return the focus to an input, since inputs may open the layer whenever they are focused.
      if (opener instanceof HTMLElement && !opener.matches('input, textarea')) focus(opener);
    };
  }, [frame, enabled]);
}
