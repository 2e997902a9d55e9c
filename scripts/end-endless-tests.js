const { Worker } = require('node:worker_threads');

/** Runs in a separate thread, because an endless loop blocks the thread with Jest's own timeout. */
function watch() {
  const { writeSync } = require('node:fs');
  const { parentPort } = require('node:worker_threads');
  let timer;
  parentPort.on('message', test => {
    clearTimeout(timer);
    if (!test) return;
    timer = setTimeout(() => {
      writeSync(2, `\nThis test never ends: ${test}\n`);
      process.kill(process.pid, 'SIGKILL');
    }, 180_000);
  });
}

const watcher = new Worker(`(${watch})()`, { eval: true });
watcher.unref();
beforeEach(() => watcher.postMessage(expect.getState().currentTestName));
afterEach(() => watcher.postMessage(undefined));
afterAll(() => watcher.terminate());
