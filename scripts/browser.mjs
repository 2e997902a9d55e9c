import { execFileSync } from 'node:child_process';

/** A headless shell comes first: it draws no window around the page, which saves flows a quarter of their time. */
const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The Chromium that tests run in: the one named by CHROMIUM, or an installed one. Without any, Playwright takes its own. */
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
