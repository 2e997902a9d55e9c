// Prints the app's speed figures next to those of a minimal app with the same libraries. Measured in Chromium, as
// medians of several runs.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { chromium } from '@playwright/test';
import { largeFormCodes } from '../sandbox/areas/low-code/largePages';
import { createScreenLink } from '../sandbox/commands';
import { startSandbox } from '../sandbox/server';
import { findBrowser } from './browser.mjs';
import { bundle } from './bundle.mjs';

const runs = 7;

const app = await bundle();
/**
 * Own source lists keep the three builds independent: a change in the app's `src` doesn't rebuild
 * the minimal app.
 */
const floor = await bundle({ project: 'bench/floor', sources: ['bench/floor', 'package-lock.json'] });
const gallery = await bundle({ project: 'gallery', sources: ['gallery', 'packages', 'package-lock.json'] });

const browser = await chromium.launch({ executablePath: findBrowser() });

/**
 * Takes the middle of the sorted values, for 7 runs the fourth. For an even count it is the upper
 * of the two middle values, so for 100 letters the 51st.
 */
const median = values => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

/**
 * Awaits each run before the next one starts, so that the runs don't compete for the processor.
 */
async function repeat(measure) {
  const values = [];
  for (let run = 0; run < runs; run++) values.push(await measure());
  return median(values);
}

/**
 * Gives each measurement a new browser context, so that storage and cache from an earlier run
 * don't speed it up. The context is closed even if the measurement throws.
 */
async function withPage(use) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'zh-CN' });
  try {
    return await use(await context.newPage());
  } finally {
    await context.close();
  }
}

const getGzippedSize = file => gzipSync(readFileSync(file)).length / 1024;

/** Returns the compressed size in KB of the files whose paths match the pattern in `index.html`. */
function getCompressedSize(site, pattern) {
  const page = readFileSync(join(site, 'index.html'), 'utf8');
  // The pattern needs the `g` flag for `matchAll`, and its first group must capture the file path.
  return [...page.matchAll(pattern)].reduce((sum, [, path]) => sum + getGzippedSize(join(site, path)), 0);
}

/** Returns the compressed sizes of the files that each feature loads only for itself. */
function getFeatureSizes(site) {
  const folder = join(site, '_expo/static/js/web');
  // Recognizes feature bundles by file name alone. If none matches, the list is empty and the
  // printed range has no finite numbers.
  const features = readdirSync(folder).filter(name => /^Root-.*\.js$/.test(name));
  return features.map(name => getGzippedSize(join(folder, name)));
}

async function serve(site) {
  const server = await startSandbox({ port: 0, site });
  // Port 0 lets several sandboxes run side by side, so the origin is built from the port that the
  // server reports. `close` can be passed on alone because it doesn't use `this`.
  return { origin: `http://localhost:${server.port}`, close: server.close };
}

/** Returns the milliseconds from requesting the page until a text field accepts input. */
const measureTimeToInput = (origin, placeholder, stored = {}) =>
  withPage(async page => {
    // localStorage belongs to an origin, so a page of that origin must be open before entries can
    // be stored. This happens before the clock starts.
    await page.goto(`${origin}/__sandbox/requests`);
    await page.evaluate(entries => Object.assign(localStorage, entries), stored);
    const start = performance.now();
    // Returns as soon as the navigation is committed. `fill` then waits for an editable field, so
    // the field ends the measurement and not the load event.
    await page.goto(origin, { waitUntil: 'commit' });
    await page.getByPlaceholder(placeholder).fill('x');
    return performance.now() - start;
  });

/**
 * Returns the milliseconds from pressing the login button until the tabs appear. Subtracts the second for which the
 * login displays its success.
 */
async function signIn(page, origin, account) {
  await page.goto(origin);
  await page.evaluate(() => localStorage.setItem('KEY_PRIVACY_AGREE', 'true'));
  // Loads the app again so that it starts with the stored agreement.
  await page.reload();
  await page.getByPlaceholder('请输入帐号/手机号').fill(account);
  await page.getByPlaceholder('请输入密码').fill('Abc12345');
  await page.getByRole('checkbox').click();
  const start = performance.now();
  await page.getByRole('button', { name: '登录', exact: true }).click();
  await page.getByRole('tab', { name: '首页' }).waitFor();
  // If the tabs appear 1,850 ms after the click, the result is 850.
  return performance.now() - start - 1000;
}

/** Returns the milliseconds that typing one letter blocks a page with 300 elements, including the layout. */
const measureTyping = (origin, formCode) =>
  withPage(async page => {
    await signIn(page, origin, 'buyer');
    const bill = { screen: 'ApprovalBillDetailScreen', params: { formCode, orgCode: '00010003' } };
    await page.evaluate(link => window.phone.link(link), createScreenLink('AuditCenterMiniApp', bill));
    const field = page.getByRole('textbox', { name: '输入', exact: true });
    await field.focus();
    const letters = await field.evaluate(async () => {
      const times = [];
      while (times.length < 100) {
        // Starts each sample in a new frame, so that they are spread over separate frames instead
        // of running in one long task.
        await new Promise(requestAnimationFrame);
        // Selects the previous text so that the next insertion replaces it. The field stays short,
        // from "0" to "99", and the selection itself isn't timed.
        document.execCommand('selectAll');
        const start = performance.now();
        document.execCommand('insertText', false, String(times.length));
        // Reading a position forces the browser to do the pending layout now, within the measured
        // time.
        document.body.getBoundingClientRect();
        times.push(performance.now() - start);
      }
      return times;
    });
    return median(letters);
  });

/** Returns the duration of the longest frame while scrolling to the end of a list with 2,000 rows. */
const measureLongestFrame = origin =>
  withPage(async page => {
    await page.goto(`${origin}/#query`);
    await page.getByText('两千条').click();
    await page.getByText('两千条 1：').waitFor();
    // Finds the scrolling element by its behavior: with 800 visible pixels, its content must be
    // taller than 1,600. Retries until one exists, and returns a handle to it.
    const list = await page.waitForFunction(() =>
      [...document.querySelectorAll('div')].find(
        element => getComputedStyle(element).overflowY === 'auto' && element.scrollHeight > element.clientHeight * 2,
      ),
    );
    return list.evaluate(async element => {
      let longest = 0;
      let before = await new Promise(requestAnimationFrame);
      // Scrolls 400 pixels per frame until the text for the end of the list appears. Frame times
      // of 100, 117 and 167 give gaps of 17 and 50, so the result is 50.
      while (!element.textContent.includes('已加载全部数据')) {
        element.scrollTop += 400;
        const now = await new Promise(requestAnimationFrame);
        longest = Math.max(longest, now - before);
        before = now;
      }
      return longest;
    });
  });

const agreed = { KEY_PRIVACY_AGREE: 'true' };
const servers = { app: await serve(app), floor: await serve(floor), gallery: await serve(gallery) };

const startScriptPattern = /<script src="([^"]+)"/g;
const sizes = { app: getCompressedSize(app, startScriptPattern), floor: getCompressedSize(floor, startScriptPattern) };
const shared = getCompressedSize(app, /data-code="([^"]+)"/g);
/**
 * The first feature opened also has to load the shared code. With 200 KB shared and 30 KB of its
 * own, it counts as 230 KB.
 */
const features = getFeatureSizes(app).map(own => shared + own);
const login = {
  app: await repeat(() => measureTimeToInput(servers.app.origin, '请输入帐号/手机号', agreed)),
  floor: await repeat(() => measureTimeToInput(servers.floor.origin, 'name')),
};
const home = await repeat(() => withPage(page => signIn(page, servers.app.origin, 'supplier')));
const letters = [];
// Each form is measured in one visit, as its value is already a median of 100 letters. The slowest
// form is printed.
for (const form of largeFormCodes) letters.push(await measureTyping(servers.app.origin, form));
const frame = await repeat(() => measureLongestFrame(servers.gallery.origin));

const ratio = ({ app: own, floor: bare }) => (own / bare).toFixed(2);
console.log(
  `initial bundle      ${sizes.app.toFixed(0)} KB, minimal app ${sizes.floor.toFixed(0)} KB: ${ratio(sizes)} times`,
);
console.log(`shared bundle       ${shared.toFixed(0)} KB`);
console.log(
  `first feature       ${Math.min(...features).toFixed(0)} to ${Math.max(...features).toFixed(0)} KB, with what is shared`,
);
console.log(
  `time to login       ${login.app.toFixed(0)} ms, minimal app ${login.floor.toFixed(0)} ms: ${ratio(login)} times`,
);
console.log(`sign-in to home     ${home.toFixed(0)} ms`);
console.log(
  `typing a letter     ${Math.max(...letters).toFixed(0)} ms, on the slowest of ${letters.length} large low-code pages`,
);
console.log(`longest frame       ${frame.toFixed(0)} ms`);

// The browser and the listening servers would keep the process running, so both are closed at the
// end.
await browser.close();
for (const server of Object.values(servers)) await server.close();
