/** Roles that should also react to the space bar. React Native Web only supports the Enter key. */
const roles = ['checkbox', 'radio', 'switch', 'tab'];

window.addEventListener('keydown', event => {
  const { target } = event;
  if (event.key !== ' ' || !(target instanceof HTMLElement) || !roles.includes(target.getAttribute('role') ?? ''))
    return;
  // Prevents the space bar from scrolling the page.
  event.preventDefault();
  if (!event.repeat) target.click();
});
