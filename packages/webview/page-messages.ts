/** What a page may ask of the app, by name; each takes at most one argument. */
// biome-ignore lint/suspicious/noExplicitAny: each action declares what it expects; the page decides what comes
export type PageActions = Record<string, (argument: any) => unknown>;

/**
 * A page calls an action with
 * `window.ReactNativeWebView.postMessage(JSON.stringify({ action: 'setTitle', argument: '…' }))`.
 */
export async function runPageAction(text: string, actions: PageActions) {
  try {
    const { action, argument } = JSON.parse(text) ?? {};
    if (Object.hasOwn(actions, action)) await actions[action]?.(argument);
  } catch (error) {
    // Whatever a page sends, the app goes on.
    console.warn('A message of a web page could not be handled.', error);
  }
}

/** Reaches the page as the text of a "message" event of its window. */
export const eventText = (event: string, args: unknown[]) => JSON.stringify({ event, args });
