import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const scripts = '_expo/static/js/web';

/**
 * Takes the code that only lazily loaded parts use out of the start of a finished browser build: they fetch it when the
 * first of them opens. A browser that has nothing else to do fetches it ahead, and the main screen with it.
 */
export function postponeSharedCode(folder) {
  const file = join(folder, 'index.html');
  const page = readFileSync(file, 'utf8');
  const shared = page.match(/<script src="([^"]*__common-[^"]*)" defer><\/script>/);
  const mainScreen = readdirSync(join(folder, scripts)).find(name => /^MainScreen-.*\.js$/.test(name));
  if (!shared || !mainScreen) throw new Error('The browser build has no shared code or no main screen to postpone.');
  const [script, code] = shared;
  const address = `<meta id="shared-code" data-code="${code}" data-ahead="/${scripts}/${mainScreen}">`;
  writeFileSync(file, page.replace(script, address));
}
