type LoadBundle = (path: string) => Promise<void>;

declare const __METRO_GLOBAL_PREFIX__: string | undefined;

// What several lazily loaded parts share lies in a file of its own. The build takes it out of the page's start and
// leaves its address, since the first screen needs nothing of it: it is fetched before the first of those parts.
const address = document.querySelector<HTMLLinkElement>('#shared-code')?.getAttribute('href');

if (address) {
  const prefix = typeof __METRO_GLOBAL_PREFIX__ === 'undefined' ? '' : __METRO_GLOBAL_PREFIX__;
  const loaders = globalThis as unknown as Record<string, LoadBundle>;
  const name = `${prefix}__loadBundleAsync`;
  const load = loaders[name];
  loaders[name] = async path => {
    await load(address);
    return load(path);
  };
}
