/** Roles that should also react to the space bar. React Native Web only supports the Enter key. */
const roles = ['checkbox', 'radio', 'switch', 'tab'];

window.addEventListener('keydown', event => {
  const { target } = event;
  if (event.key !== ' ' || !(target instanceof HTMLElement) || !roles.includes(target.getAttribute('role') ?? ''))
    return;
  // Prevent the page from scrolling.
  event.preventDefault();
  if (!event.repeat) target.click();
});
