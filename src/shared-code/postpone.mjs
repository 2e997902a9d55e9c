import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const scripts = '_expo/static/js/web';

/**
 * Removes the bundle shared by lazily loaded screens from the start page of a finished browser build. The browser loads
 * it with the first of these screens, or prefetches it when idle, together with the main screen.
 */
export function postponeSharedCode(folder) {
  const file = join(folder, 'index.html');
  const page = readFileSync(file, 'utf8');
  const shared = page.match(/<script src="([^"]*__common-[^"]*)" defer><\/script>/);
  const mainScreen = readdirSync(join(folder, scripts)).find(name => /^MainScreen-.*\.js$/.test(name));
  if (!shared || !mainScreen) throw new Error('The browser build has no shared code or no main screen to postpone.');
  const [script, code] = shared;
  const metaElement = `<meta id="shared-code" data-code="${code}" data-ahead="/${scripts}/${mainScreen}">`;
  writeFileSync(file, page.replace(script, metaElement));
}
