import { onAppLifecycleChange } from '../system';

/**
 * Calls `callback` at every interval (in milliseconds) until the returned function is called. Timers pause while the
 * app is in the background, so missed calls are made when the app returns. Used by other apps.
 */
export function startBackgroundTimer(callback: () => void, interval: number) {
  let next = Date.now() + interval;
  let timer: ReturnType<typeof setTimeout>;
  let running = true;

  function callWhatIsDue() {
    clearTimeout(timer);
    while (running && Date.now() >= next) {
      next += interval;
      callback();
    }
    if (running) timer = setTimeout(callWhatIsDue, next - Date.now());
  }

  const stopListening = onAppLifecycleChange(state => {
    if (state === 'active') callWhatIsDue();
  });
  timer = setTimeout(callWhatIsDue, interval);

  return () => {
    running = false;
    clearTimeout(timer);
    stopListening();
  };
}
