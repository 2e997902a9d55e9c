import type { RootRoutes } from '../routes';
import type { LoginTarget } from '../session/commands';

type Page = { name: keyof RootRoutes; params?: object };

const home: Page = { name: 'MainScreen' };

/**
 * Returns the screens to open after the login: the main screen, and above it the page from `getTargetPage`. Leaves that
 * page out if there is none or if it can't be opened.
 */
export async function getScreensAfterLogin(
  getTargetPage: (() => Promise<LoginTarget>) | undefined,
  routeNames: string[],
) {
  if (!getTargetPage) return [home];
  try {
    const { nextPage, nextPageParams } = await getTargetPage();
    if (nextPage === 'LoginScreen' || !routeNames.includes(nextPage)) return [home];
    const params = nextPageParams ? JSON.parse(nextPageParams) : undefined;
    const page = { name: nextPage, params: params ?? undefined } as Page;
    return page.name === home.name ? [page] : [home, page];
  } catch {
    return [home];
  }
}
