import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';

/** The Chromium that tests run in: the one named by CHROMIUM, an installed one, or Playwright's own. */
export function findBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const name of ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']) {
    try {
      return execFileSync('which', [name], { stdio: ['ignore', 'pipe', 'ignore'] })
        .toString()
        .trim();
    } catch {}
  }
  return playwrightBrowser();
}

function playwrightBrowser() {
  try {
    const script = "console.log(require('@playwright/test').chromium.executablePath())";
    const path = execFileSync(process.execPath, ['-e', script], { stdio: ['ignore', 'pipe', 'ignore'] })
      .toString()
      .trim();
    return existsSync(path) ? path : undefined;
  } catch {
    return undefined;
  }
}
