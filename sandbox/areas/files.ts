/*
 * Keeps uploads in a map in memory and hands each one back under the URL that `save` returned.
 * Both upload endpoints go through `save`, so they share the keys that the `/uploaded/:name` route
 * looks up. Uploads last as long as the store does.
 */
import { randomUUID } from 'node:crypto';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { serveStatic } from '@hono/node-server/serve-static';
import type { Context } from 'hono';
import { dataOnly } from '../envelopes';
import { getServiceUrl, type Services } from '../services';

const PACKAGE_PART = new Uint8Array(400_000);
const PACKAGE_PARTS = 12;

/** Serves the sandbox's sample files and all files uploaded since the start. */
export function createFileStore({ files }: Services) {
  const uploaded = new Map<string, File>();

  files.get('/uploaded/:name', async c => {
    const file = uploaded.get(c.req.param('name'));
    if (!file) return c.notFound();
    return c.body(await file.arrayBuffer(), 200, { 'Content-Type': file.type || 'application/octet-stream' });
  });

  // Sends the update package slowly, so that the download progress is visible.
  files.get('/apk/:name', c => {
    let part = 0;
    const content = new ReadableStream<Uint8Array>({
      async pull(controller) {
        // The test reads `part` before raising it: calls 0 to 11 each send a chunk and the
        // thirteenth closes the stream. That makes 12 × 400,000 = 4,800,000 bytes, which must
        // equal the `Content-Length` below.
        if (part++ === PACKAGE_PARTS) return controller.close();
        await wait(150);
        controller.enqueue(PACKAGE_PART);
      },
    });
    return c.body(content, 200, {
      'Content-Type': 'application/vnd.android.package-archive',
      'Content-Length': String(PACKAGE_PART.length * PACKAGE_PARTS),
    });
  });

  // Has to stay after the other routes, since Hono tries handlers in the order of registration and
  // `*` matches their paths too.
  files.get(
    '*',
    serveStatic({
      root: join(__dirname, '../files'),
      onFound: (_, c) => c.header('Cache-Control', 'public, max-age=600'),
    }),
  );

  return {
    /** Saves the "file" part of a form and returns its URL. */
    async save(c: Context) {
      const { file } = await c.req.parseBody();
      // A missing field is undefined and a text field is a string, so both end here like an empty
      // file. Callers must handle `undefined`.
      if (!(file instanceof File) || file.size === 0) return undefined;
      // Keeps the last extension: `scan.final.pdf` gives a UUID plus `.pdf`, and `README` gives
      // the bare UUID.
      const key = `${randomUUID()}${file.name.match(/\.\w+$/)?.[0] ?? ''}`;
      uploaded.set(key, file);
      return { key, name: file.name, url: getServiceUrl(c, 'files', `/uploaded/${key}`) };
    },
  };
}

export type FileStore = ReturnType<typeof createFileStore>;

/** Adds the upload endpoint of the file host. Requires no sign-in. */
export function addUploadHandlerRoutes({ upload }: Services, store: FileStore) {
  upload.post('/UploadHandler.ashx', async c => {
    if (c.req.query('appName') !== 'quessa') return c.json({ state: 'FAIL', message: '应用未注册' });
    const saved = await store.save(c);
    if (!saved) return c.json({ state: 'FAIL', message: '文件内容为空' });
    return c.json({ state: 'SUCCESS', url: saved.url, title: saved.name });
  });
}

/**
 * Here the key is returned too, as `ossKey`. A failed upload is still answered with status 200,
 * without a `url`.
 */
export function addGatewayUploadRoutes({ gateway }: Services, store: FileStore) {
  gateway.post('/api/bid/gen/v1/common/file/upload', async c => {
    const saved = await store.save(c);
    if (!saved) return c.json({ message: '文件内容为空' });
    return c.json({ ...dataOnly({ ossKey: saved.key, fileName: saved.name }), url: saved.url, title: saved.name });
  });
}
