import { Hono } from 'hono';
import { createWorld, type World, type WorldOptions } from './world';

export type LoggedRequest = {
  method: string;
  /** Path without the prefix of the service. */
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
};

/** Overrides the response for a path: replaces its status or body, delays it or drops the connection. */
export type ResponseOverride = {
  method?: string;
  /** An exact path, or a prefix followed by "*". */
  path: string;
  status?: number;
  body?: unknown;
  /** Delay in milliseconds. */
  delay?: number;
  /** Holds the response back until a test calls `/release`. */
  held?: boolean;
  /** Closes the connection without a response. */
  drop?: boolean;
  /** Number of requests that it applies to. Undefined for all requests. */
  times?: number;
};

/** Creates the HTTP endpoints below `/__sandbox`, with which tests control the sandbox. */
export function createTestControls() {
  let world: World = createWorld();
  let requests: LoggedRequest[] = [];
  let overrides: ResponseOverride[] = [];
  let pausedRequests: (() => void)[] = [];

  function releaseAll() {
    // Keeps prepared responses that were limited to a number of requests, since these requests may still follow.
    overrides = overrides.filter(({ held, times }) => !held || times).map(override => ({ ...override, held: false }));
    for (const resume of pausedRequests) resume();
    pausedRequests = [];
  }

  const routes = new Hono()
    .post('/reset', async c => {
      world = createWorld(await readJson<WorldOptions>(c.req.raw));
      requests = [];
      releaseAll();
      overrides = [];
      return c.body(null, 204);
    })
    .get('/requests', c => c.json(requests))
    .delete('/requests', c => {
      requests = [];
      return c.body(null, 204);
    })
    .post('/answers', async c => {
      const override = await readJson<ResponseOverride>(c.req.raw);
      if (!override?.path) return c.text('path is missing', 400);
      overrides.unshift(override);
      return c.body(null, 204);
    })
    .delete('/answers', c => {
      releaseAll();
      overrides = [];
      return c.body(null, 204);
    })
    .post('/release', c => {
      releaseAll();
      return c.body(null, 204);
    })
    .post('/proceed', async c => {
      const { tender = '' } = (await readJson<{ tender?: string }>(c.req.raw)) ?? {};
      const status = world.proceed(tender);
      return status ? c.json({ status }) : c.text('Nothing waits outside the app', 409);
    })
    .post('/expire', c => {
      world.sessions.expireAll();
      return c.body(null, 204);
    });

  return {
    routes,
    services: () => world.services,
    log: (request: LoggedRequest) => requests.push(request),
    /** Finds the override for a request. The most recent one takes precedence. */
    takeOverride({ method, path }: LoggedRequest) {
      const override = overrides.find(each => (each.method ?? method) === method && matches(path, each.path));
      if (override?.times !== undefined && --override.times <= 0)
        overrides = overrides.filter(each => each !== override);
      return override;
    },
    waitForRelease: () =>
      new Promise<void>(resolve => {
        pausedRequests.push(resolve);
      }),
  };
}

const matches = (path: string, pattern: string) =>
  pattern.endsWith('*') ? path.startsWith(pattern.slice(0, -1)) : path === pattern;

async function readJson<Body>(request: Request): Promise<Body | undefined> {
  const text = await request.text();
  return text ? JSON.parse(text) : undefined;
}
