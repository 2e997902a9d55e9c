import { onAppStateChange } from '../system';

/**
 * For other apps. Calls back at every interval until the returned function is called. Timers rest while the app is in the
 * background: what fell due there is made up for as soon as it is back.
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

  const stopListening = onAppStateChange(state => {
    if (state === 'active') callWhatIsDue();
  });
  timer = setTimeout(callWhatIsDue, interval);

  return () => {
    running = false;
    clearTimeout(timer);
    stopListening();
  };
}
