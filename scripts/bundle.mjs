// Builds the app for a browser or a phone, unless the last build is of the same sources.
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const appSources = [
  'index.ts',
  'src',
  'packages',
  'settings',
  'app.json',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

/** Resolves with the folder of the finished build. */
export async function bundle({ platform = 'web', project = '.', sources = appSources } = {}) {
  const folder = join(root, project, 'dist', platform);
  const mark = join(folder, '.sources');
  const state = fingerprint(sources);
  if (existsSync(mark) && readFileSync(mark, 'utf8') === state) return folder;

  rmSync(folder, { recursive: true, force: true });
  await exportApp(join(root, project), platform, folder);
  if (platform === 'web' && project === '.') postponeSharedCode(folder);
  writeFileSync(mark, state);
  return folder;
}

/**
 * Takes the code that only lazily loaded parts use out of the start: they fetch it when the first of them opens. A
 * browser that has nothing else to do fetches it ahead, and the main screen with it.
 */
function postponeSharedCode(folder) {
  const file = join(folder, 'index.html');
  const page = readFileSync(file, 'utf8');
  const shared = /<script src="([^"]*__common-[^"]*)" defer><\/script>/;
  const scripts = '_expo/static/js/web';
  const mainScreen = readdirSync(join(folder, scripts)).find(name => /^MainScreen-.*\.js$/.test(name));
  const ahead = `<link rel="prefetch" href="/${scripts}/${mainScreen}">`;
  writeFileSync(file, page.replace(shared, `<link id="shared-code" rel="prefetch" href="$1">${ahead}`));
}

function exportApp(cwd, platform, folder) {
  return new Promise((resolve, reject) => {
    const child = spawn('npx', ['expo', 'export', '-p', platform, '--output-dir', folder], {
      cwd,
      env: {
        ...process.env,
        PRODUCTION: 'no',
        NODE_ENV: 'production',
        CI: '1',
        EXPO_OFFLINE: '1',
        EXPO_NO_TELEMETRY: '1',
      },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    const keep = text => {
      output += text;
    };
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    child.on('close', code =>
      code === 0 ? resolve() : reject(new Error(`The ${platform} build failed.\n${output.trim()}`)),
    );
  });
}

function fingerprint(paths) {
  const hash = createHash('sha256');
  const visit = path => {
    const entry = statSync(join(root, path), { throwIfNoEntry: false });
    if (!entry) return;
    if (!entry.isDirectory()) {
      hash.update(path).update(readFileSync(join(root, path)));
      return;
    }
    for (const name of readdirSync(join(root, path)).sort()) {
      if (name !== 'node_modules' && name !== 'dist' && !name.includes('.test.')) visit(join(path, name));
    }
  };
  paths.forEach(visit);
  return hash.digest('hex');
}
