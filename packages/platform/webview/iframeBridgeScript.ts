import type { WebPageScroll } from './types';

/**
 * Message from a web page to the app when both run in a browser. `IframeCommand` is a message in the other direction.
 */
export type IframeReport = { url: string; title: string; canGoBack: boolean } & (
  | { webView: 'start' }
  | { webView: 'page' }
  | { webView: 'message'; text: string }
  | { webView: 'scroll'; scroll: WebPageScroll }
);
export type IframeCommand = { webView: 'back' } | { webView: 'call'; name: string; args: string[] };

/**
 * Script that connects a web page to the app when both run in a browser. The web view is then an iframe, whose page the
 * app can't read. A page that includes this script as its first one reports its state to the app and can use
 * `window.ReactNativeWebView`, as on a phone. On phones, the script does nothing.
 */
export const iframeBridgeScript = `(() => {
  if (window.parent === window || window.ReactNativeWebView) return;
  if (window.name) {
    Object.assign(window, JSON.parse(window.name));
    window.name = '';
  }
  const visits = window.navigation;
  const report = record => window.parent.postMessage(
    { url: location.href, title: document.title, canGoBack: Boolean(visits && visits.canGoBack), ...record }, '*');
  let title;
  const reportPage = () => {
    title = document.title;
    report({ webView: 'page' });
  };
  window.ReactNativeWebView = { postMessage: text => report({ webView: 'message', text: String(text) }) };

  window.addEventListener('message', ({ source, data }) => {
    if (source !== window.parent || !data) return;
    if (data.webView === 'back') visits.back();
    if (data.webView === 'call') window[data.name](...data.args);
  });

  report({ webView: 'start' });
  reportPage();
  if (visits) visits.addEventListener('navigatesuccess', reportPage);
  new MutationObserver(() => document.title !== title && reportPage())
    .observe(document, { childList: true, subtree: true, characterData: true });
  window.addEventListener('scroll', () => {
    const page = document.scrollingElement;
    report({ webView: 'scroll', scroll: {
      contentSize: { width: page.scrollWidth, height: page.scrollHeight },
      contentOffset: { x: page.scrollLeft, y: page.scrollTop },
      layoutMeasurement: { width: page.clientWidth, height: page.clientHeight },
    } });
  }, { passive: true });
})();`;
