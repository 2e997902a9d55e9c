export function onUncaughtError(listener: (error: unknown) => void) {
  const tell = ({ error }: ErrorEvent) => {
    // The browser also complains here of harmless things, without an error.
    if (error) listener(error);
  };
  window.addEventListener('error', tell);
  return () => window.removeEventListener('error', tell);
}
