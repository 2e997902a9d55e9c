/** Messages that `createWebPageScript` posts to the app. All other messages come from the page itself. */
export const pageScriptMessages = { titled: 'app:titled', photo: 'app:photo', fitted: 'app:fitted' };

/** Returns a script that reports the result of the camera permission request to the page's file input. */
export const createCameraPermissionResultScript = (isGranted: boolean) =>
  `window.dispatchEvent(new CustomEvent('app:photo', { detail: ${isGranted} }))`;

/**
 * Script that runs in every page of a phone's web view, once before the page loads and once after. It fills gaps of the
 * phones' web views:
 *
 * Title: phones only report the title after loading. The script also reports later changes of the title.
 *
 * Camera: on Android, a file input for photos only offers the camera if the app has the camera permission. The first
 * press on such an input therefore asks the app to request the permission. Some inputs only accept the camera. If the
 * permission is denied, or if they only accept videos, these inputs don't work at all, so the script lets them accept
 * files as well.
 *
 * Keyboard: newer Android web views shrink the page when the keyboard opens, older ones don't. The script reports when
 * the page has shrunk. To detect this, it compares the proportions of the visible area with those of the view. Heights
 * alone aren't enough, since a page that is wider than the phone is scaled down.
 *
 * The script must only use syntax and APIs that the web view of Android 7 supports.
 */
export const createWebPageScript = (isAndroid: boolean) => `(() => {
  const tell = note => window.ReactNativeWebView.postMessage(note);

  if (document.head && !window.appReadsTitle) {
    window.appReadsTitle = true;
    let title = document.title;
    new MutationObserver(() => {
      if (document.title === title) return;
      title = document.title;
      tell('${pageScriptMessages.titled}');
    }).observe(document.head, { childList: true, subtree: true, characterData: true });
  }

  if (!${isAndroid} || window.appHelps) return;
  window.appHelps = true;
  const shown = window.visualViewport;
  if (shown) shown.addEventListener('resize', () => {
    const whole = shown.width * window.innerHeight / window.innerWidth;
    if ((whole - shown.height) * shown.scale > 100) tell('${pageScriptMessages.fitted}');
  });

  let isGranted;
  let waiting;
  const holdsUp = field => {
    if (field.type !== 'file' || !(field.hasAttribute('capture') || /image|video|jpe?g|png|mp4/i.test(field.accept))) return false;
    if (isGranted === false || !/^$|image|jpe?g|png/i.test(field.accept)) field.removeAttribute('capture');
    if (isGranted !== undefined) return false;
    waiting = field;
    tell('${pageScriptMessages.photo}');
    return true;
  };
  const press = HTMLInputElement.prototype.click;
  // Also intercepts calls of click(), since many pages call it on an input that isn't part of the document.
  HTMLInputElement.prototype.click = function () {
    if (!holdsUp(this)) press.call(this);
  };
  window.addEventListener('click', event => {
    const pressed = event.composedPath ? event.composedPath()[0] : event.target;
    if (!(pressed instanceof HTMLInputElement) || !holdsUp(pressed)) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  }, true);
  window.addEventListener('app:photo', event => {
    isGranted = event.detail;
    if (waiting) waiting.click();
    waiting = undefined;
  });
})();`;
