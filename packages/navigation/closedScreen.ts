import type { NavigationAction, NavigationState, PartialState } from '@react-navigation/native';

const stepsAway = ['GO_BACK', 'POP', 'POP_TO', 'POP_TO_TOP', 'REPLACE'];

/**
 * Whether a screen that has been left already wants to leave, as after an answer that came late: its step would take
 * another screen away.
 */
export function isFromClosedScreen(state: NavigationState, { type, source = '' }: NavigationAction) {
  if (!stepsAway.includes(type)) return false;
  const isOwn = state.routeNames.some(name => source.startsWith(`${name}-`));
  return isOwn && !holds(state, source);
}

/** Looks into the navigators inside too, which may know screens of the same names. */
function holds({ routes }: NavigationState | PartialState<NavigationState>, key: string): boolean {
  return routes.some(route => route.key === key || (route.state !== undefined && holds(route.state, key)));
}
