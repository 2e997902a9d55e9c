/** Functions of the app that a web page can call, by name. Each takes at most one argument. */
// biome-ignore lint/suspicious/noExplicitAny: each action declares the type it expects, but the page can send anything
export type PageActions = Record<string, (argument: any) => unknown>;

/**
 * Runs the action that a web page has requested. Pages call an action with
 * `window.ReactNativeWebView.postMessage(JSON.stringify({ action: 'setTitle', argument: '…' }))`.
 */
export async function runActionRequestedByPage(text: string, actions: PageActions) {
  try {
    const { action, argument } = JSON.parse(text) ?? {};
    if (Object.hasOwn(actions, action)) await actions[action]?.(argument);
  } catch (error) {
    // Invalid messages from a page must not cause errors in the app.
    console.warn('A message of a web page could not be handled.', error);
  }
}

/** Serializes an event for a web page. The page receives the string as the data of a "message" event. */
export const serializeEventForPage = (event: string, args: unknown[]) => JSON.stringify({ event, args });
