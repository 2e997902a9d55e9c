import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { iframeBridgeScript } from '../../packages/platform/webview/iframeBridgeScript';
import type { Services } from '../services';

const root = join(__dirname, '../pages');

/** Serves the web pages that the app opens: the platform's own pages and those of partner companies. */
export function addPageRoutes({ pages, preview }: Services) {
  const bridge = `${iframeBridgeScript}\n${readFileSync(join(root, 'bridge.js'), 'utf8')}`;

  pages.get('/api/v1/privacydoc/55/preview', serveStatic({ root, path: 'privacy.html' }));
  pages.get('/bridge.js', c => c.body(bridge, 200, { 'Content-Type': 'text/javascript; charset=utf-8' }));
  // Always the same address, because the server only listens on this machine.
  pages.get('/client-address', c => c.text('127.0.0.1'));
  pages.get('*', serveStatic({ root }));

  preview.get('/file-preview', serveStatic({ root, path: 'preview.html' }));
}
