import { createHash } from 'node:crypto';
import { basename, join } from 'node:path';
import { test as base, expect as baseExpect, type Locator, type Page } from '@playwright/test';
import type { LoggedRequest, ResponseOverride } from '../sandbox/control';
import { startSandbox } from '../sandbox/server';
import type { WorldOptions } from '../sandbox/world';
import { startClock } from '../scripts/clock';

// The sandbox runs in this process, so it has to use the same date as the browser pages.
startClock();

export const expect = baseExpect.extend({
  /**
   * Also accepts locators that match several elements, as during closing animations. The original matcher throws then.
   */
  async toBeHidden(locator: Locator) {
    await baseExpect(locator.filter({ visible: true })).toHaveCount(0);
    return { pass: true, message: () => '' };
  },
});

type OpenOptions = {
  /** Sandbox account that is signed in at the start. If omitted, the app opens the login screen. */
  as?: 'supplier' | 'supplier2' | 'buyer' | 'buyer2';
  /** Whether the privacy terms were already accepted. False simulates the first start after installation. */
  termsAccepted?: boolean;
  /** Additional entries for the app's key-value store. */
  stored?: Record<string, string>;
};

type Phone = typeof window & { phone: Record<string, (...args: unknown[]) => void> & { calls: unknown[] } };

class Sandbox {
  constructor(readonly origin: string) {}

  private async call(method: string, path: string, body?: unknown) {
    const response = await fetch(`${this.origin}/__sandbox/${path}`, {
      method,
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`${method} ${path}: ${response.status}`);
    return response;
  }

  reset = (world?: WorldOptions) => this.call('POST', 'reset', world);
  expireTokens = () => this.call('POST', 'expire');
  overrideResponse = (answer: ResponseOverride) => this.call('POST', 'answers', answer);
  /** Holds back matching responses until `resumeResponses` is called. */
  pauseResponse = (answer: ResponseOverride) => this.overrideResponse({ ...answer, held: true });
  resumeResponses = () => this.call('POST', 'release');
  clearOverrides = () => this.call('DELETE', 'answers');

  /** Advances a tender up to the next step that a supplier takes in the app. */
  async advanceTender(tender: string) {
    const body = JSON.stringify({ tender });
    while ((await fetch(`${this.origin}/__sandbox/proceed`, { method: 'POST', body })).ok);
  }

  async getRequests(path?: string): Promise<LoggedRequest[]> {
    const all: LoggedRequest[] = await (await this.call('GET', 'requests')).json();
    return path ? all.filter(request => request.path === path) : all;
  }

  async signIn(loginName: string) {
    const response = await fetch(`${this.origin}/hesper/api/hesper/v1/login/mobile/appLogin`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', apikey: '0123456789abcdef0123456789abcdef' },
      body: JSON.stringify({
        loginType: 1,
        loginName,
        password: createHash('md5').update('Abc12345').digest('hex'),
        agreementFlag: 2,
      }),
    });
    const { data } = await response.json();
    return JSON.stringify({ accToken: data.token, palvexToken: data.palvexCookie });
  }
}

/** The app in a browser page, with common actions of a user and of the phone. */
export class App {
  constructor(
    readonly page: Page,
    readonly sandbox: Sandbox,
  ) {}

  async open({ as, termsAccepted: agreed = true, stored = {} }: OpenOptions = {}) {
    const entries: Record<string, string> = { ...stored };
    if (agreed) entries.KEY_PRIVACY_AGREE = 'true';
    if (as) entries.KEYS_USER_TOKEN = await this.sandbox.signIn(as);
    await this.page.goto(`${this.sandbox.origin}/__sandbox/requests`);
    await this.page.evaluate(all => {
      for (const [key, text] of Object.entries(all)) localStorage.setItem(key, text);
    }, entries);
    await this.page.goto(this.sandbox.origin);
    if (as) await this.tab('首页').waitFor();
  }

  /** Fills in and submits the open login screen. */
  async signIn(name = 'supplier', password = 'Abc12345') {
    await this.page.getByPlaceholder('请输入帐号/手机号').fill(name);
    await this.page.getByPlaceholder('请输入密码').fill(password);
    await this.page.getByRole('checkbox').check();
    await this.page.getByRole('button', { name: '登录', exact: true }).click();
  }

  /** Calls a function of `window.phone`, which simulates events and settings of a phone. */
  phone(operation: string, ...args: unknown[]) {
    return this.page.evaluate(([name, given]) => (window as Phone).phone[name](...given), [operation, args] as const);
  }

  /** Returns the paths of the files that the app has stored. In a browser, they are kept in IndexedDB. */
  listStoredFiles = () =>
    this.page.evaluate(
      () =>
        new Promise<string[]>((resolve, reject) => {
          const opening = indexedDB.open('phone-files');
          opening.onerror = () => reject(opening.error);
          opening.onsuccess = () => {
            const reading = opening.result.transaction('files').objectStore('files').getAllKeys();
            reading.onsuccess = () => resolve(reading.result as string[]);
          };
        }),
    );

  /** Adds a sample file to a form. Returns the button of the file, which is disabled until the upload is complete. */
  async attachFile(file: string, source = '选择文件', form: Page | Locator = this.page) {
    await form.getByRole('button', { name: '添加文件' }).click();
    const chooser = this.page.waitForEvent('filechooser');
    await this.page.getByText(source, { exact: true }).click();
    await (await chooser).setFiles(join(__dirname, '../sandbox/files', file));
    return form.getByRole('button', { name: basename(file) }).last();
  }

  /** Pulls the screen down to reload it. */
  async pullToRefresh() {
    // A list that is still reloading can't be pulled.
    await expect(this.page.getByRole('status', { name: '加载中' })).toBeHidden();
    await this.page.mouse.move(195, 250);
    await this.page.mouse.down();
    await this.page.mouse.move(195, 550, { steps: 10 });
    await this.page.mouse.up();
  }

  /** Checks the visible value next to each label. If a label occurs several times, the first one counts. */
  expectValues(table: Record<string, string | RegExp>, within: Page | Locator = this.page) {
    const wanted = Object.entries(table).map(([label, value]) => [
      label,
      value instanceof RegExp ? expect.stringMatching(value) : value,
    ]);
    const read = async () => {
      const values: Record<string, string | undefined> = {};
      for (const label in table) values[label] = await valueBeside(within.getByText(label, { exact: true }));
      return values;
    };
    return test.step('values beside their labels', () => expect.poll(read).toEqual(Object.fromEntries(wanted)), {
      box: true,
    });
  }

  phoneCalls = () => this.page.evaluate(() => (window as Phone).phone.calls);

  tab = (name: string) => this.page.getByRole('tab', { name });
}

/** Returns the text next to a label: the other text in the smallest element that contains more than the label. */
const valueBeside = (label: Locator) =>
  label.filter({ visible: true }).evaluateAll(([found]) => {
    // biome-ignore lint/performance/useDomNodeTextContent: `textContent` includes hidden text and has no line breaks
    const textOf = (element: HTMLElement) => element.innerText.replace(/\s+/g, ' ').trim();
    let group = found as HTMLElement | null;
    const own = group && textOf(group);
    while (group && textOf(group) === own) group = group.parentElement;
    return group && own ? textOf(group).replace(own, '').trim() : undefined;
  });

function useAsUser(page: Page) {
  // Finds only visible elements, as a user does. Screens below the open one stay in the page, and a click on one of
  // their elements would never end.
  for (const find of ['getByRole', 'getByText', 'getByLabel', 'getByPlaceholder'] as const) {
    const findAny = page[find].bind(page) as (...wanted: unknown[]) => Locator;
    page[find] = (...wanted: unknown[]) => findAny(...wanted).filter({ visible: true });
  }
  // All locators share one prototype.
  if (!hasPauses) pauseBeforeSameSpot(Object.getPrototypeOf(page.locator('html')));
  hasPauses = true;
}

type Point = { x: number; y: number };

/** Waits until the target has stopped moving and nothing covers it. */
export async function centerOf(target: Locator): Promise<Point> {
  await target.click({ trial: true });
  const box = await target.boundingBox();
  if (!box) throw new Error('The element is not visible.');
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

const lastTaps = new WeakMap<Page, Point>();

/** Taps whatever is there, also something that blocks the tap. */
export async function tapSpot(page: Page, spot: Point) {
  lastTaps.set(page, spot);
  await page.touchscreen.tap(spot.x, spot.y);
}

/**
 * The app ignores a tap on a new button at the spot of the last tap until a user could have seen that button. Flows
 * wait before such a click, as a user would.
 */
function pauseBeforeSameSpot(prototype: Locator) {
  for (const name of ['click', 'dblclick'] as const) {
    const press = prototype[name];
    prototype[name] = async function (this: Locator, options) {
      if (options?.trial || options?.force) return press.call(this, options);
      const page = this.page();
      const spot = await centerOf(this);
      const last = lastTaps.get(page);
      if (last && Math.hypot(spot.x - last.x, spot.y - last.y) < 40) await page.waitForTimeout(800);
      lastTaps.set(page, spot);
      await press.call(this, options);
    };
  }
}

let hasPauses = false;

type Fixtures = {
  app: App;
  /** The app on a colleague's phone, connected to the same sandbox. */
  colleague: App;
};

export const test = base.extend<Fixtures, { sandbox: Sandbox }>({
  sandbox: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright requires a destructured parameter
    async ({}, use) => {
      const server = await startSandbox({ port: 0, site: join(__dirname, '../dist/web') });
      await use(new Sandbox(`http://localhost:${server.port}`));
      await server.close();
    },
    { scope: 'worker' },
  ],
  context: async ({ context }, use) => {
    await context.addInitScript(startClock());
    await use(context);
  },
  page: async ({ page }, use) => {
    useAsUser(page);
    await use(page);
  },
  app: async ({ page, sandbox }, use) => {
    await sandbox.reset();
    await use(new App(page, sandbox));
  },
  colleague: async ({ app, browser }, use) => {
    const context = await browser.newContext();
    await context.addInitScript(startClock());
    const page = await context.newPage();
    useAsUser(page);
    await use(new App(page, app.sandbox));
    await context.close();
  },
});
