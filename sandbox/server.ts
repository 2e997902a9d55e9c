import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { createAdaptorServer, type HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { parseBody } from 'hono/utils/body';
import { createTestControls, type ResponseOverride } from './control';
import { findService } from './services';
import { serveSite } from './site';

export type SandboxOptions = {
  /** 0 selects any free port. */
  port: number;
  /** Folder of the built web app, served at "/". */
  site?: string;
};

export async function startSandbox({ port, site }: SandboxOptions) {
  const server = createAdaptorServer({ fetch: createApp(site).fetch });
  // Keeps idle connections open for long. A client that was busy would otherwise send its next request over a
  // connection that has just been closed.
  if ('keepAliveTimeout' in server) server.keepAliveTimeout = 120_000;
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });

  return {
    port: (server.address() as AddressInfo).port,
    close() {
      if ('closeAllConnections' in server) server.closeAllConnections();
      return new Promise<void>(resolve => server.close(() => resolve()));
    },
  };
}

function createApp(site?: string) {
  const control = createTestControls();
  const app = new Hono<{ Bindings: HttpBindings }>();

  // Allows other ports on this machine, because `npm run dev` serves the app from a separate port.
  app.use(cors({ origin: origin => (isOnThisMachine(origin) ? origin : null), credentials: true, maxAge: 600 }));
  app.route('/__sandbox', control.routes);

  app.use(async (c, next) => {
    const found = findService(c.req.path);
    if (!found) return next();

    const { method, url, headers } = c.req.raw;
    const content = await c.req.arrayBuffer();
    const body = content.byteLength > 0 ? content : undefined;
    const address = new URL(url);
    address.pathname = found.path;
    const request = new Request(address, { method, headers, body });

    const loggedRequest = {
      method,
      path: found.path,
      query: c.req.query(),
      headers: c.req.header(),
      body: await describeBody(request.clone()),
    };
    control.log(loggedRequest);

    // Gets the service before waiting. If a test resets the sandbox in the meantime, this request must not affect the
    // new state.
    const service = control.services()[found.name];
    const override = control.takeOverride(loggedRequest);
    if (override?.delay) await wait(override.delay);
    if (override?.held) await control.waitForRelease();
    if (override?.drop) {
      // Closes the connection only after the whole request has been read.
      c.env.incoming.socket.destroy();
      return RESPONSE_ALREADY_SENT;
    }
    if (override && isReplacement(override)) return replace(override);

    const response = await service.fetch(request);
    if (response.status === 404) console.warn(`404 ${found.name}: ${method} ${found.path}`);
    return response;
  });

  if (site) app.route('/', serveSite(site));
  return app;
}

const isOnThisMachine = (origin: string) => /^https?:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/.test(origin);

const isReplacement = ({ status, body }: ResponseOverride) => status !== undefined || body !== undefined;

const replace = ({ status = 200, body = {} }: ResponseOverride) =>
  typeof body === 'string' ? new Response(body, { status }) : Response.json(body, { status });

/** Parses a request body for the log. Uploaded files are logged by name, type and size. */
async function describeBody(request: Request): Promise<unknown> {
  const type = request.headers.get('Content-Type') ?? '';
  if (type.startsWith('multipart/form-data')) {
    const fields = Object.entries(await parseBody(request));
    return Object.fromEntries(fields.map(([name, value]) => [name, describeField(value)]));
  }
  const text = await request.text();
  if (!type.includes('json')) return text || undefined;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

const describeField = (value: unknown) =>
  value instanceof File ? { name: value.name, type: value.type, size: value.size } : value;
