/** What `phoneScript` posts, beside the page's own messages. */
export const pageNotes = { titled: 'app:titled', photo: 'app:photo', fitted: 'app:fitted' };

/** Lets the page go on with the field for photos that it has held up. */
export const answerPhoto = (isGranted: boolean) =>
  `window.dispatchEvent(new CustomEvent('app:photo', { detail: ${isGranted} }))`;

/**
 * Runs in each page of a phone's own view, at its start and again at its end.
 *
 * A phone tells of a title when a page has loaded, and not when the page changes it by itself.
 *
 * Android offers no camera to a field for photos unless the app has the right to it, and a field that wants nothing but
 * the camera stays dead from then on. So the first press on such a field asks the app, which asks the user. One that
 * wants nothing but a film from the camera is dead in any case, and may offer files as well.
 *
 * Its newer views also fit the page to what the keyboard leaves of them, by which they are known: what is seen of the
 * page is then flatter than the view. Heights alone don't tell, since a page wider than the phone is shown smaller.
 *
 * Views as old as that of Android 7 run it: nothing in it may be newer.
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
  // Many pages press a field that stands nowhere in them.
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
