import { spawn } from 'node:child_process';

/** Runs commands in parallel and prints the output of those that fail. Returns whether all succeeded. */
export async function runSteps(steps) {
  const results = await Promise.all(Object.entries(steps).map(([name, step]) => runStep(name, step)));
  return !results.includes(false);
}

async function runStep(name, step) {
  const start = Date.now();
  const { ok, output } = await (typeof step === 'function' ? call(step) : run(step));
  const seconds = ((Date.now() - start) / 1000).toFixed(0);
  console.log(`${ok ? '✓' : '✗'} ${name} (${seconds} s)`);
  if (!ok) console.log(output);
  return ok;
}

const call = step =>
  step().then(
    () => ({ ok: true }),
    error => ({ ok: false, output: error.message }),
  );

export function run(command) {
  return new Promise(resolve => {
    const child = spawn(command, { shell: true, stdio: ['ignore', 'pipe', 'pipe'] });
    let output = '';
    const keep = text => {
      output += text;
    };
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    child.on('close', code => resolve({ ok: code === 0, output }));
  });
}
