/** A navigation command: what the platform sends where the app is to open a screen, a page or a mini-program. */
const command = (action: string, data: unknown) =>
  `vantrelo://open?a=${action}&d=${encodeURIComponent(JSON.stringify(data))}`;

/** `type` is how the screen opens: "navigate" returns to one that is open already. */
export const openScreen = (name: string, params?: object, type?: string) =>
  command('NATIVE_NAVIGATION', { name, params, type });

export const openPage = (url: string, title: string) => command('OPEN_URL', { url, title });

export const openMiniProgram = (userName: string, path: string) =>
  command('OPEN_MINAPP', { userName, miniProgramType: 0, path, params: {} });
