/** Replaces React Native's global error handler, which would close the app. Returns a function that restores it. */
export function subscribeToUncaughtErrors(listener: (error: unknown) => void) {
  const previous = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler(listener);
  return () => ErrorUtils.setGlobalHandler(previous);
}
