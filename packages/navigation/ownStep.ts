import type { NavigationAction, NavigationState, PartialState } from '@react-navigation/native';
import { getNavigationContainer } from './container';

/** The steps by which a screen itself leaves; the further ones take all screens above another one away. */
const ownSteps = ['GO_BACK', 'POP', 'REPLACE'];
const stepsAway = [...ownSteps, 'POP_TO', 'POP_TO_TOP'];

/**
 * What becomes of a screen's step away, such as after an answer that came late: it takes that screen away and no other
 * one, wherever the user is by then, and nothing once the screen has been closed. Gives the action to carry out, or the
 * state that comes of it.
 */
export function ownStep<State extends NavigationState>(state: State, action: NavigationAction) {
  const { type, source } = action;
  const routes = routesWithin(state.key);
  if (!source || !stepsAway.includes(type) || !routes) return { action };

  // The first screen of a stack within this one hands its step on.
  const index = routes.findIndex(route => holds(route, source));
  if (index < 0) return { state };
  const { key } = state.routes[index];
  // An inner stack that was to lose several screens leaves as one.
  const step = type === 'POP' && key !== source ? { ...action, payload: { count: 1 } } : action;
  if (index === state.index || !ownSteps.includes(type)) return { action: step };

  if (index > 0 || type === 'REPLACE') return { action: { ...step, source: key, target: state.key } };
  return { state: key === source ? { ...state, index: state.index - 1, routes: state.routes.slice(1) } : state };
}

type Tree = NavigationState | PartialState<NavigationState>;
type Branch = { key?: string; state?: Tree };

const holds = (route: Branch, key: string): boolean =>
  route.key === key || (route.state?.routes.some(inner => holds(inner, key)) ?? false);

/** A stack's own state doesn't know what its screens hold; the container's does. */
function routesWithin(stackKey: string) {
  const find = (tree?: Tree): Branch[] | undefined => {
    if (tree?.key === stackKey) return tree.routes;
    for (const { state } of tree?.routes ?? []) {
      const found = find(state);
      if (found) return found;
    }
  };
  return find(getNavigationContainer()?.getRootState());
}
