// The kit's gallery: `node scripts/gallery.mjs` serves it with fast refresh, `build` writes gallery/dist,
// `serve` shows what was built. PORT changes the port.
import { spawn } from 'node:child_process';
import { createReadStream, existsSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { fileURLToPath } from 'node:url';

const folder = fileURLToPath(new URL('../gallery', import.meta.url));
const port = Number(process.env.PORT ?? 4020);
const address = `http://localhost:${port}`;

const isServed = await fetch(address).then(
  () => true,
  () => false,
);

const task = process.argv[2] ?? 'dev';
if (task === 'build') expo('export', '--platform', 'web');
else if (isServed) console.log(`Something answers at ${address} already.`);
else if (task === 'serve') serve();
else expo('start', '--web', '--port', String(port));

function expo(...args) {
  const cli = fileURLToPath(new URL('../node_modules/expo/bin/cli', import.meta.url));
  const env = { ...process.env, BROWSER: 'none', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' };
  spawn(process.execPath, [cli, ...args], { cwd: folder, env, stdio: 'inherit' }).on('exit', code =>
    process.exit(code),
  );
}

function serve() {
  const types = { '.html': 'text/html', '.js': 'text/javascript', '.png': 'image/png', '.ico': 'image/x-icon' };
  createServer((request, response) => {
    const path = normalize(decodeURIComponent(new URL(request.url, address).pathname));
    const file = join(folder, 'dist', path === '/' ? 'index.html' : path);
    if (!existsSync(file)) return response.writeHead(404).end();
    response.writeHead(200, { 'Content-Type': types[extname(file)] ?? 'application/octet-stream' });
    createReadStream(file).pipe(response);
  }).listen(port, 'localhost', () => console.log(address));
}
