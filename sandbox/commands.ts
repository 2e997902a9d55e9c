/** Creates a link that opens a screen, web page or mini-program in the app. */
const command = (action: string, data: unknown) =>
  `vantrelo://open?a=${action}&d=${encodeURIComponent(JSON.stringify(data))}`;

/**
 * Creates a link that opens a screen. `type` is the kind of navigation. "navigate" returns to the screen if it is
 * already open.
 */
export const createScreenLink = (name: string, params?: object, type?: string) =>
  command('NATIVE_NAVIGATION', { name, params, type });

export const createPageLink = (url: string, title: string) => command('OPEN_URL', { url, title });

export const createMiniProgramLink = (userName: string, path: string) =>
  command('OPEN_MINAPP', { userName, miniProgramType: 0, path, params: {} });
