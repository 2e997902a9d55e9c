/** For the end of a drag: the click that follows belongs to it, not to what lies under the pointer. */
export function ignoreClick() {
  const ignore = (click: Event) => click.stopPropagation();
  window.addEventListener('click', ignore, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', ignore, { capture: true }));
}
