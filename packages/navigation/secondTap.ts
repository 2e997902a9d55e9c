import type { NavigationAction, NavigationState } from '@react-navigation/native';

/** While a screen slides in, a tap still reaches the one below it. */
const slideTime = 500;

type Page = { name?: string; params?: object };

/** Gives a test for steps that would only open once more what a first tap has just opened. */
export function watchSecondTaps() {
  let pushedAt = 0;

  return (state: NavigationState, { type, payload }: NavigationAction) => {
    if (type !== 'PUSH') return false;
    const isSecond = Date.now() - pushedAt < slideTime && pageText(state.routes[state.index]) === pageText(payload);
    if (!isSecond) pushedAt = Date.now();
    return isSecond;
  };
}

/** Without functions and records, which are made anew for each tap. */
function pageText({ name, params = {} }: Page = {}) {
  return JSON.stringify([name, ...Object.entries(params).filter(([, value]) => Object(value) !== value)]);
}
