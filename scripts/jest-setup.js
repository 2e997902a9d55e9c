const { readFileSync } = require('node:fs');
const { join } = require('node:path');

require('./clock').startClock();

process.env.EXPO_PUBLIC_PRODUCTION = 'false';
process.env.EXPO_PUBLIC_SETTINGS = JSON.stringify({
  qa: JSON.parse(readFileSync(join(__dirname, '../settings/sandbox.json'), 'utf8')),
});

// jsdom knows the element, but not how it opens.
if (globalThis.HTMLDialogElement) {
  HTMLDialogElement.prototype.showModal ??= function showModal() {
    this.open = true;
  };
}

globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};
