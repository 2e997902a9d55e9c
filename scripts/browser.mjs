import { execFileSync } from 'node:child_process';

/**
 * Names of Chromium executables. The headless shell comes first, because it renders no browser window and makes browser
 * tests 25 % faster.
 */
const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/**
 * Returns the path of the Chromium for browser tests: the value of CHROMIUM, or an installed one. If undefined,
 * Playwright uses its own.
 */
export function findBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const name of names) {
    try {
      return execFileSync('which', [name], { stdio: ['ignore', 'pipe', 'ignore'] })
        .toString()
        .trim();
    } catch {}
  }
  return undefined;
}
