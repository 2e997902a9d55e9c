import type { RootRoutes } from '../routes';
import type { AfterLogin } from '../session/commands';

type Page = { name: keyof RootRoutes; params?: object };

const home: Page = { name: 'MainScreen' };

/**
 * The screens that the login leads to. Whoever opened the login may name one: it lies above the main screen, to which
 * its back button then leads. When it can't be shown, the user is signed in all the same and sees the main screen.
 */
export async function pagesAfterLogin(ask: (() => Promise<AfterLogin>) | undefined, knownPages: string[]) {
  if (!ask) return [home];
  try {
    const { nextPage, nextPageParams } = await ask();
    if (nextPage === 'LoginScreen' || !knownPages.includes(nextPage)) return [home];
    const params = nextPageParams ? JSON.parse(nextPageParams) : undefined;
    const page = { name: nextPage, params: params ?? undefined } as Page;
    return page.name === home.name ? [page] : [home, page];
  } catch {
    return [home];
  }
}
