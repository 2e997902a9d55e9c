const { readFileSync } = require('node:fs');
const { join } = require('node:path');

require('./clock').startClock();

process.env.EXPO_PUBLIC_PRODUCTION = 'false';
process.env.EXPO_PUBLIC_SETTINGS = JSON.stringify({
  qa: JSON.parse(readFileSync(join(__dirname, '../settings/sandbox.json'), 'utf8')),
});

// jsdom has the dialog element, but doesn't implement `showModal`.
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
