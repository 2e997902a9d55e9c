/** Messages that `phoneScript` posts to the app, in addition to the page's own. */
export const pageNotes = { titled: 'app:titled', photo: 'app:photo', fitted: 'app:fitted' };

/** Returns a script that reports the result of the camera permission request to the page's file input. */
export const answerPhoto = (isGranted: boolean) =>
  `window.dispatchEvent(new CustomEvent('app:photo', { detail: ${isGranted} }))`;

/**
 * Script that runs in every page of a phone's web view, once before the page loads and once after.
 *
 * Title: phones report the title after loading, but not when the page changes it later. The script reports changes.
 *
 * Camera: on Android, a file input for photos offers no camera without permission, and an input that only accepts the
 * camera then stops working. So the first press on such an input asks the app to request the permission. An input that
 * only accepts videos from the camera never works, so it is changed to accept files as well.
 *
 * Keyboard: newer Android web views shrink the page when the keyboard opens, older ones don't. The script detects this
 * by comparing the proportions of the visible area with those of the view. Heights alone aren't enough, since a page
 * that is wider than the phone is scaled down.
 *
 * The script must only use syntax and APIs that the web view of Android 7 supports.
 */
export const phoneScript = (isAndroid: boolean) => `(() => {
  const tell = note => window.ReactNativeWebView.postMessage(note);

  if (document.head && !window.appReadsTitle) {
    window.appReadsTitle = true;
    let title = document.title;
    new MutationObserver(() => {
      if (document.title === title) return;
      title = document.title;
      tell('${pageNotes.titled}');
    }).observe(document.head, { childList: true, subtree: true, characterData: true });
  }

  if (!${isAndroid} || window.appHelps) return;
  window.appHelps = true;
  const shown = window.visualViewport;
  if (shown) shown.addEventListener('resize', () => {
    const whole = shown.width * window.innerHeight / window.innerWidth;
    if ((whole - shown.height) * shown.scale > 100) tell('${pageNotes.fitted}');
  });

  let isGranted;
  let waiting;
  const holdsUp = field => {
    if (field.type !== 'file' || !(field.hasAttribute('capture') || /image|video|jpe?g|png|mp4/i.test(field.accept))) return false;
    if (isGranted === false || !/^$|image|jpe?g|png/i.test(field.accept)) field.removeAttribute('capture');
    if (isGranted !== undefined) return false;
    waiting = field;
    tell('${pageNotes.photo}');
    return true;
  };
  const press = HTMLInputElement.prototype.click;
  // Many pages call click() on an input that isn't part of the document.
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
