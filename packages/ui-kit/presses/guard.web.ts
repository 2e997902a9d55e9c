import { isNear, notePress, type Press } from './place';

const page = document.documentElement;
const pressable = ':is([tabindex], a, button, input, textarea, select, iframe)';

const rule = document.createElement('style');
rule.textContent = `[data-held] ${pressable}, [data-held] ${pressable} * { pointer-events: none !important; }`;
document.head.append(rule);

let heldPlace: Press | undefined;

/** Under way. A browser presses whatever lies there when the finger leaves, though it came down before that was there. */
let press: { isHeld: boolean } | undefined;
window.addEventListener(
  'pointerdown',
  ({ target, clientX, clientY }) => {
    const isHeld = target instanceof Element && target.closest('[data-held]') !== null;
    press = { isHeld: isNear(notePress(clientX, clientY), heldPlace) || isHeld };
  },
  true,
);
window.addEventListener(
  'click',
  event => {
    const isHeld = press?.isHeld;
    press = undefined;
    // One of the keyboard, or of a screen reader, is aimed at what is there now.
    if (event.detail === 0 || !isHeld) return;
    event.stopPropagation();
    event.preventDefault();
  },
  true,
);

export function setHeld(held: boolean) {
  page.toggleAttribute('data-held', held);
  if (held && press) press.isHeld = true;
}

export function setHeldPlace(place?: Press) {
  heldPlace = place;
  // Flows wait for this, and the page still takes presses elsewhere.
  document.head.toggleAttribute('data-held', place !== undefined);
}

export const guardProps = {};

export const coverProps = { dataSet: { held: true } };
