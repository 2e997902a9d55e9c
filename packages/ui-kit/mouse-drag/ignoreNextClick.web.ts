/**
 * Ignores the click event that browsers fire at the end of a drag. Otherwise it would press the element under the
 * pointer.
 */
export function ignoreNextClick() {
  const ignore = (click: Event) => click.stopPropagation();
  window.addEventListener('click', ignore, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', ignore, { capture: true }));
}
