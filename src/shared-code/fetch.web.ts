// The toolkit's own start puts the loader there that is replaced here.
import 'expo';

type LoadBundle = (path: string) => Promise<void>;

declare const __METRO_GLOBAL_PREFIX__: string | undefined;

// What several lazily loaded parts share lies in a file of its own. The build takes it out of the page's start and
// leaves its address, since the first screen needs nothing of it: it is fetched before the first of those parts.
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
  // Sooner, they would take a slow line from what the first screen waits for.
  window.addEventListener('load', () => [code, ahead].forEach(prefetch));
}

function prefetch(address?: string) {
  if (!address) return;
  const link = document.createElement('link');
  document.head.append(Object.assign(link, { rel: 'prefetch', href: address }));
}
