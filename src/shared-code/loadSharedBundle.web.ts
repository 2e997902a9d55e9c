// Expo defines the bundle loader that is wrapped below, so it has to be imported first.
import 'expo';

type LoadBundle = (path: string) => Promise<void>;

declare const __METRO_GLOBAL_PREFIX__: string | undefined;

// The code shared by several lazily loaded screens is in a separate bundle. The first screen doesn't need it, so the
// build removes its script from the page and stores its URL in a meta element. The bundle is loaded before the first
// lazily loaded screen.
//
// If code of the initial bundle loads a module with `import()`, for example in an effect, no other module may import
// it. Metro would move it to the shared bundle, which isn't loaded yet, and the app would show its error page.
const { code, ahead } = document.querySelector<HTMLElement>('#shared-code')?.dataset ?? {};

if (code) {
  const prefix = typeof __METRO_GLOBAL_PREFIX__ === 'undefined' ? '' : __METRO_GLOBAL_PREFIX__;
  const loaders = globalThis as unknown as Record<string, LoadBundle>;
  const name = `${prefix}__loadBundleAsync`;
  const load = loaders[name];
  loaders[name] = async path => {
    await load(code);
    return load(path);
  };
  // Prefetches only after the page has loaded, so as not to slow down the first screen.
  window.addEventListener('load', () => [code, ahead].forEach(prefetch));
}

function prefetch(url?: string) {
  if (!url) return;
  const link = document.createElement('link');
  document.head.append(Object.assign(link, { rel: 'prefetch', href: url }));
}
