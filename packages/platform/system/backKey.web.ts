import { onPhoneEvent } from '../browser-phone';

const handlers: (() => boolean)[] = [];

/**
 * Escape stands for the back key. An open modal takes it for itself, as on a phone; what reaches the window is for the
 * handlers.
 */
function pressBackKey() {
  document.body.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
}

window.addEventListener('keyup', event => {
  if (event.key === 'Escape') handlers.findLast(handle => handle());
});

// The browser's back button would leave the app from any screen. It takes a spare history entry instead, which is
// renewed at once.
const spareEntry = 'spare';
const addSpareEntry = () => history.pushState(spareEntry, '');
if (history.state !== spareEntry) addSpareEntry();
window.addEventListener('popstate', () => {
  addSpareEntry();
  pressBackKey();
});

// A sideways swipe that nothing else takes would press that button.
document.documentElement.style.overscrollBehaviorX = 'none';

onPhoneEvent('back', pressBackKey);

export function addBackHandler(handler: () => boolean) {
  handlers.push(handler);
  return () => {
    const position = handlers.lastIndexOf(handler);
    if (position >= 0) handlers.splice(position, 1);
  };
}
