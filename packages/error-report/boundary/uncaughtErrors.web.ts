export function onUncaughtError(listener: (error: unknown) => void) {
  const handleError = ({ error }: ErrorEvent) => {
    // The browser also sends this event for harmless warnings, which have no error object.
    if (error) listener(error);
  };
  window.addEventListener('error', handleError);
  return () => window.removeEventListener('error', handleError);
}
