/*
 * Shows alerts as modal dialog elements that are built by hand and appended to the page's body. A
 * button, the Escape key and a click on the backdrop all close through one function, which cleans
 * up before it calls back. Several alerts can be open at once: each has its own key listener, and
 * their order in the document decides which one responds.
 */
import type { AlertButton, ShowAlert } from './types';

const styles = `
.system-alert { width: 280px; max-height: 80vh; padding: 0; border: 0; border-radius: 14px; color: #1c1c1e;
  background: #fff; font: 15px/1.45 system-ui, sans-serif; box-shadow: 0 12px 40px rgb(0 0 0 / 25%) }
.system-alert::backdrop { background: rgb(0 0 0 / 40%) }
.system-alert section { padding: 20px 20px 0 }
.system-alert h2 { margin: 0 0 8px; font-size: 17px }
.system-alert p { margin: 0; white-space: pre-wrap; overflow-wrap: anywhere }
.system-alert footer { display: flex; flex-wrap: wrap; justify-content: flex-end; padding: 8px }
.system-alert button { min-width: 64px; min-height: 44px; padding: 0 12px; border: 0; border-radius: 8px;
  background: none; color: #1a66ff; font: inherit; font-weight: 600; cursor: pointer }
.system-alert button[data-style=cancel] { font-weight: 400 }
.system-alert button[data-style=destructive] { color: #d92d20 }`;

/**
 * Gives each title an id of its own, so that aria-labelledby finds the right heading while several
 * alerts are open.
 */
let count = 0;

/**
 * Shows a dialog outside of React. Like a system alert it covers everything and stays open when its screen is closed.
 */
export const showAlert: ShowAlert = (title, message = '', buttons = [], { cancelable, onDismiss } = {}) => {
  const id = `system-alert-${++count}`;
  const dialog = element('dialog', { className: 'system-alert' });
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-labelledby', id);

  function close(then?: () => void) {
    window.removeEventListener('keyup', handleBackKey, true);
    dialog.remove();
    // Runs last, so that an alert opened by the callback appears after this one and its key
    // listener are gone.
    then?.();
  }

  // Only the topmost alert reacts to the back key, which the Escape key simulates.
  function handleBackKey(event: KeyboardEvent) {
    if (event.key !== 'Escape' || dialog !== [...document.querySelectorAll('dialog.system-alert')].at(-1)) return;
    // The listener runs in the capture phase of window, so elements further down don't receive the
    // key, even if this alert can't be cancelled.
    event.stopImmediatePropagation();
    if (cancelable) close(onDismiss);
  }

  const content = element('section', {});
  content.append(element('h2', { id, textContent: title }), element('p', { textContent: message }));
  const footer = element('footer', {});
  footer.append(...buttons.map(button => buttonElement(button, () => close(button.onPress))));
  dialog.append(element('style', { textContent: styles }), content, footer);

  window.addEventListener('keyup', handleBackKey, true);
  dialog.addEventListener('keydown', event => {
    // Keeps the browser from closing the dialog itself, which would skip close() and onDismiss.
    // The release of the key is handled in handleBackKey instead.
    if (event.key === 'Escape') event.preventDefault();
  });
  dialog.addEventListener('click', event => {
    // A click on the backdrop has the dialog itself as its target. Clicks on the content hit an
    // inner element, as the dialog has no padding.
    if (event.target === dialog && cancelable) close(onDismiss);
  });
  document.body.append(dialog);
  // Must follow the append, because showModal() throws for a dialog outside the document.
  dialog.showModal();
};

function buttonElement({ text = '', style = 'default' }: AlertButton, onclick: () => void) {
  const button = element('button', { type: 'button', textContent: text, onclick });
  button.dataset.style = style;
  return button;
}

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, values: Partial<HTMLElementTagNameMap[Tag]>) {
  return Object.assign(document.createElement(tag), values);
}
