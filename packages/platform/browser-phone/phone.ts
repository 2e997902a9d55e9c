import { advanceClock } from './clock';
import { emitPhoneEvent } from './events';
import { changePhoneSettings, recordedNativeCalls, restartAppWith } from './simulatedPhone';
import type { SimulatedPhone } from './types';

const phone: SimulatedPhone = {
  link(url, { start = false } = {}) {
    if (start) restartAppWith({ link: url });
    else emitPhoneEvent('link', url);
  },
  tapNotification(command, { start = false } = {}) {
    if (start) restartAppWith({ notification: { command } });
    else emitPhoneEvent('notification', { command });
  },
  back: () => emitPhoneEvent('back', undefined),
  background(ms) {
    emitPhoneEvent('appState', 'background');
    advanceClock(ms);
    emitPhoneEvent('appState', 'active');
  },
  set: changePhoneSettings,
  calls: recordedNativeCalls,
};

if (process.env.EXPO_PUBLIC_PRODUCTION === 'false') window.phone = phone;
