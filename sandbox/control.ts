import { Hono } from 'hono';
import { createWorld, type World, type WorldOptions } from './world';

export type LoggedRequest = {
  method: string;
  /** Without the prefix of the service. */
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
};

/** Changes what a path answers: its place is taken by a status or body, or it only comes late or not at all. */
export type PreparedAnswer = {
  method?: string;
  /** A path, or the beginning of one followed by "*". */
  path: string;
  status?: number;
  body?: unknown;
  /** Milliseconds. */
  delay?: number;
  /** Waits until everything that is held is let go. */
  held?: boolean;
  /** Breaks the connection. */
  drop?: boolean;
  /** How many requests it holds for; all when left out. */
  times?: number;
};

/** What tests change from outside, over HTTP. */
export function createControl() {
  let world: World = createWorld();
  let requests: LoggedRequest[] = [];
  let answers: PreparedAnswer[] = [];
  let waiting: (() => void)[] = [];

  function letGo() {
    // One that is meant for the next request answers it though that only comes now.
    answers = answers.filter(({ held, times }) => !held || times).map(answer => ({ ...answer, held: false }));
    for (const goOn of waiting) goOn();
    waiting = [];
  }

  const routes = new Hono()
    .post('/reset', async c => {
      world = createWorld(await readJson<WorldOptions>(c.req.raw));
      requests = [];
      letGo();
      answers = [];
      return c.body(null, 204);
    })
    .get('/requests', c => c.json(requests))
    .delete('/requests', c => {
      requests = [];
      return c.body(null, 204);
    })
    .post('/answers', async c => {
      const answer = await readJson<PreparedAnswer>(c.req.raw);
      if (!answer?.path) return c.text('path is missing', 400);
      answers.unshift(answer);
      return c.body(null, 204);
    })
    .delete('/answers', c => {
      letGo();
      answers = [];
      return c.body(null, 204);
    })
    .post('/release', c => {
      letGo();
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
    /** The answer prepared last wins. */
    takeAnswer({ method, path }: LoggedRequest) {
      const answer = answers.find(each => (each.method ?? method) === method && matches(path, each.path));
      if (answer?.times !== undefined && --answer.times <= 0) answers = answers.filter(each => each !== answer);
      return answer;
    },
    wait: () =>
      new Promise<void>(resolve => {
        waiting.push(resolve);
      }),
  };
}

const matches = (path: string, pattern: string) =>
  pattern.endsWith('*') ? path.startsWith(pattern.slice(0, -1)) : path === pattern;

async function readJson<Body>(request: Request): Promise<Body | undefined> {
  const text = await request.text();
  return text ? JSON.parse(text) : undefined;
}
