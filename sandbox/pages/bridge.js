/** Sends messages to the app whose web view displays the page. */
const app = {
  call(action, argument) {
    if (!window.ReactNativeWebView) return console.warn('Not inside the app:', action, argument);
    window.ReactNativeWebView.postMessage(JSON.stringify({ action, argument }));
  },
  onEvent(listener) {
    window.addEventListener('message', ({ data }) => {
      if (typeof data !== 'string') return;
      const { event, args } = JSON.parse(data);
      listener(event, ...args);
    });
  },
};

const readCookies = () =>
  Object.fromEntries(
    document.cookie
      .split('; ')
      .filter(Boolean)
      .map(pair => [pair.slice(0, pair.indexOf('=')), pair.slice(pair.indexOf('=') + 1)]),
  );

/** Fills a definition list with names and values. */
function showPairs(id, pairs) {
  const rows = Object.entries(pairs).flatMap(([name, value]) => [
    element('dt', name),
    element('dd', value || '（空）'),
  ]);
  document.getElementById(id).replaceChildren(...(rows.length > 0 ? rows : [element('dt', '无')]));
}

const element = (tag, textContent) => Object.assign(document.createElement(tag), { textContent });

// Makes the functions available to the scripts of the pages.
Object.assign(window, { app, element, readCookies, showPairs });
