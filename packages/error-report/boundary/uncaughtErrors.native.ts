/** Takes the place of the system's own handler, which would end the app. Returns the function that gives it back. */
export function onUncaughtError(listener: (error: unknown) => void) {
  const previous = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler(listener);
  return () => ErrorUtils.setGlobalHandler(previous);
}
