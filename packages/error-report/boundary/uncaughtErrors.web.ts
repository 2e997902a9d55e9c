export function subscribeToUncaughtErrors(listener: (error: unknown) => void) {
  const handleError = ({ error }: ErrorEvent) => {
    // Browsers also send the `error` event for harmless warnings. These have no error object.
    if (error) listener(error);
  };
  window.addEventListener('error', handleError);
  return () => window.removeEventListener('error', handleError);
}
