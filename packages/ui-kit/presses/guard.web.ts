import { isNear, notePress, type Press } from './place';

const page = document.documentElement;
const pressable = ':is([tabindex], a, button, input, textarea, select, iframe)';

const rule = document.createElement('style');
rule.textContent = `[data-held] ${pressable}, [data-held] ${pressable} * { pointer-events: none !important; }`;
document.head.append(rule);

let heldPlace: Press | undefined;

/** A browser presses whatever lies there when the finger leaves, though it came down before that was there. */
let isHeldPress = false;
window.addEventListener(
  'pointerdown',
  ({ target, clientX, clientY }) => {
    const isHeld = target instanceof Element && target.closest('[data-held]') !== null;
    isHeldPress = isNear(notePress(clientX, clientY), heldPlace) || isHeld;
  },
  true,
);
window.addEventListener(
  'click',
  event => {
    // One of the keyboard, or of a screen reader, is aimed at what is there now.
    if (event.detail === 0 || !isHeldPress) return;
    event.stopPropagation();
    event.preventDefault();
  },
  true,
);

export function setHeld(held: boolean) {
  page.toggleAttribute('data-held', held);
  if (held) isHeldPress = true;
}

export function setHeldPlace(place?: Press) {
  heldPlace = place;
  // Flows wait for this, and the page still takes presses elsewhere.
  document.head.toggleAttribute('data-held', place !== undefined);
}

export const guardProps = {};

export const coverProps = { dataSet: { held: true } };
