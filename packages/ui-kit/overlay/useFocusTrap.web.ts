import { type RefObject, useEffect, useRef } from 'react';

/**
 * Open modals and overlays, from the lowest to the topmost. The Tab key moves the focus only within the topmost one.
 */
const layers: HTMLElement[] = [];
const focus = (element: HTMLElement) => element.focus({ preventScroll: true });

window.addEventListener('focusin', ({ target }) => {
  const top = layers.at(-1);
  if (top && !top.contains(target as Node)) focus(top);
});

/**
 * Keeps the keyboard focus inside an open modal or overlay. Otherwise, the focus would stay on the button that has
 * opened it, and the Enter key would press that button again.
 */
export function useFocusTrap(frame: RefObject<unknown>, enabled = true) {
  const openedBy = useRef<Element>(null);

  useEffect(() => {
    if (!enabled) return;
    const layer = frame.current as HTMLElement;
    // A modal that reappears together with its screen still belongs to the button that originally opened it.
    openedBy.current ??= document.activeElement;
    const opener = openedBy.current;
    layers.push(layer);
    // Removes the focus outline that browsers would show around the whole modal.
    layer.style.outline = 'none';
    if (!layer.contains(document.activeElement)) focus(layer);

    return () => {
      layers.splice(layers.indexOf(layer), 1);
      // Doesn't return the focus to an input, since some inputs open a modal whenever they are focused.
      if (opener instanceof HTMLElement && !opener.matches('input, textarea')) focus(opener);
    };
  }, [frame, enabled]);
}
