import type { NavigationAction, NavigationState, PartialState } from '@react-navigation/native';
import { getNavigationContainer } from './container';

/** Actions that remove the screen that dispatched them. The others remove all screens above a target. */
const selfRemovingActions = ['GO_BACK', 'POP', 'REPLACE'];
const removingActions = [...selfRemovingActions, 'POP_TO', 'POP_TO_TOP'];

/**
 * Makes `goBack` and similar actions remove only the screen that dispatched them. Without this, a screen that goes back
 * after a late response would close whichever screen is on top by then. Returns the action to dispatch instead, or the
 * new state.
 */
export function limitActionToOwnScreen<State extends NavigationState>(state: State, action: NavigationAction) {
  const { type, source } = action;
  const routes = getNestedRoutes(state.key);
  if (!source || !removingActions.includes(type) || !routes) return { action };

  // Finds the route that contains the dispatching screen. It can be a route with a nested stack, because the first
  // screen of a nested stack passes `goBack` on to the stack outside.
  const index = routes.findIndex(route => containsRoute(route, source));
  if (index < 0) return { state };
  const { key } = state.routes[index];
  // For an action from a nested stack, removes that stack as a single screen, even if the action pops several screens.
  const step = type === 'POP' && key !== source ? { ...action, payload: { count: 1 } } : action;
  if (index === state.index || !selfRemovingActions.includes(type)) return { action: step };

  if (index > 0 || type === 'REPLACE') return { action: { ...step, source: key, target: state.key } };
  return { state: key === source ? { ...state, index: state.index - 1, routes: state.routes.slice(1) } : state };
}

type Tree = NavigationState | PartialState<NavigationState>;
type Branch = { key?: string; state?: Tree };

const containsRoute = (route: Branch, key: string): boolean =>
  route.key === key || (route.state?.routes.some(inner => containsRoute(inner, key)) ?? false);

/** Reads the routes from the container's state, since a stack's own state doesn't include nested stacks. */
function getNestedRoutes(stackKey: string) {
  const find = (tree?: Tree): Branch[] | undefined => {
    if (tree?.key === stackKey) return tree.routes;
    for (const { state } of tree?.routes ?? []) {
      const found = find(state);
      if (found) return found;
    }
  };
  return find(getNavigationContainer()?.getRootState());
}
