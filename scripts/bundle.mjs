// Builds the app for a browser or a phone. Skipped if the sources haven't changed since the last build.
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { postponeSharedCode } from '../src/shared-code/postpone.mjs';

const root = fileURLToPath(new URL('..', import.meta.url));
/**
 * Paths are relative to the root folder, also for other projects. Changes outside the list don't
 * trigger a build.
 */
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

/** Returns the folder of the finished build. */
export async function bundle({ platform = 'web', project = '.', sources = appSources } = {}) {
  const folder = join(root, project, 'dist', platform);
  const mark = join(folder, '.sources');
  // Taken before the build starts. If a source is edited during the build, the stored state no
  // longer matches and the next call builds again.
  const state = fingerprint(sources);
  if (existsSync(mark) && readFileSync(mark, 'utf8') === state) return folder;

  console.log(`Building ${project === '.' ? 'the app' : project} for ${platform}…`);
  // Also deletes the mark. As it is written again only after all steps have succeeded, a failed
  // build is never taken for a finished one.
  rmSync(folder, { recursive: true, force: true });
  await exportApp(join(root, project), platform, folder);
  if (platform === 'web' && project === '.') postponeSharedCode(folder);
  writeFileSync(mark, state);
  return folder;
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
    // Waits for `close` rather than `exit`, so that the output is complete when it becomes part of
    // the error message.
    child.on('close', code =>
      code === 0 ? resolve() : reject(new Error(`The ${platform} build failed.\n${output.trim()}`)),
    );
  });
}

/**
 * Hashes paths along with contents, so that renaming a file changes the result too. Missing paths
 * are skipped.
 */
function fingerprint(paths) {
  const hash = createHash('sha256');
  const visit = path => {
    const entry = statSync(join(root, path), { throwIfNoEntry: false });
    if (!entry) return;
    if (!entry.isDirectory()) {
      hash.update(path).update(readFileSync(join(root, path)));
      return;
    }
    // Sorted, because the hash depends on the order of the files. Dependencies, build results and
    // tests are left out, so editing a test causes no rebuild.
    for (const name of readdirSync(join(root, path)).sort()) {
      if (name !== 'node_modules' && name !== 'dist' && !name.includes('.test.')) visit(join(path, name));
    }
  };
  paths.forEach(visit);
  return hash.digest('hex');
}
