import { existsSync, readdirSync, readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';
import { extname, join } from 'node:path';
import { brotliCompressSync, constants, gzipSync } from 'node:zlib';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';

const compressible = new Set(['.js', '.css', '.html', '.json', '.svg', '.ico', '.ttf']);

/** Serves the built web app. Paths without a file extension return its `index.html`. */
export function serveSite(folder: string) {
  compressFolder(folder);
  const page = serveStatic({ root: folder, path: 'index.html', precompressed: true, onFound: setCaching });
  return new Hono()
    .get('*', serveStatic({ root: folder, precompressed: true, onFound: setCaching }))
    .get('*', (c, next) => (extname(c.req.path) ? next() : page(c, next)));
}

/** Most file names of the build contain a hash of the content. These files can be cached permanently. */
function setCaching(path: string, c: Context) {
  const isImmutable = /[.-][0-9a-f]{32}\./.test(path);
  c.header('Cache-Control', isImmutable ? 'public, max-age=31536000, immutable' : 'no-cache');
}

function compressFolder(folder: string) {
  for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    const path = join(folder, name);
    if (compressible.has(extname(path)) && !isFresh(`${path}.br`, path)) {
      const content = readFileSync(path);
      write(`${path}.gz`, gzipSync(content));
      write(`${path}.br`, brotliCompressSync(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }));
    }
  }
}

/** Writes a file by renaming a temporary one, because several sandboxes may serve the same folder. */
function write(path: string, content: Buffer) {
  const draft = `${path}.${process.pid}`;
  writeFileSync(draft, content);
  renameSync(draft, path);
}

const isFresh = (copy: string, source: string) =>
  existsSync(copy) && statSync(copy).mtimeMs >= statSync(source).mtimeMs;
