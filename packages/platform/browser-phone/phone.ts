import { advanceClock } from './clock';
import { emitPhoneEvent } from './events';
import { changePhoneSettings, phoneCalls, restartWith } from './standIn';
import type { Phone } from './types';

const phone: Phone = {
  link(url, { start = false } = {}) {
    if (start) restartWith({ link: url });
    else emitPhoneEvent('link', url);
  },
  tapNotification(command, { start = false } = {}) {
    if (start) restartWith({ notification: { command } });
    else emitPhoneEvent('notification', { command });
  },
  back: () => emitPhoneEvent('back', undefined),
  background(ms) {
    emitPhoneEvent('appState', 'background');
    advanceClock(ms);
    emitPhoneEvent('appState', 'active');
  },
  set: changePhoneSettings,
  calls: phoneCalls,
};

if (process.env.EXPO_PUBLIC_PRODUCTION === 'false') window.phone = phone;
