import { onSimulatedPhoneEvent } from '../browser-phone';

const handlers: (() => boolean)[] = [];

/**
 * Simulates the phone's back key with the Escape key. An open modal handles it first, as on a phone. Otherwise the
 * listener below calls the registered handlers.
 */
function pressBackKey() {
  document.body.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
}

window.addEventListener('keyup', event => {
  if (event.key === 'Escape') handlers.findLast(handle => handle());
});

// The browser's back button would leave the app from any screen. To prevent that, the history always contains a spare
// entry. When the button removes it, the entry is added again and the back key is simulated.
const spareEntry = 'spare';
const addSpareEntry = () => history.pushState(spareEntry, '');
if (history.state !== spareEntry) addSpareEntry();
window.addEventListener('popstate', () => {
  addSpareEntry();
  pressBackKey();
});

// Prevents a horizontal overscroll gesture from triggering the browser's back button.
document.documentElement.style.overscrollBehaviorX = 'none';

onSimulatedPhoneEvent('back', pressBackKey);

export function addBackHandler(handler: () => boolean) {
  handlers.push(handler);
  return () => {
    const position = handlers.lastIndexOf(handler);
    if (position >= 0) handlers.splice(position, 1);
  };
}
