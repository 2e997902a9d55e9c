/** React Native Web presses these by the Enter key only; a browser's user expects the space bar. */
const roles = ['checkbox', 'radio', 'switch', 'tab'];

window.addEventListener('keydown', event => {
  const { target } = event;
  if (event.key !== ' ' || !(target instanceof HTMLElement) || !roles.includes(target.getAttribute('role') ?? ''))
    return;
  // The page would scroll.
  event.preventDefault();
  if (!event.repeat) target.click();
});
