/*
 * Builds the object that drives the simulated phone and puts it on window only if the build
 * variable is exactly 'false'. Links and notifications reach the running app as events or, with
 * start, are stored before a reload.
 */
import { advanceClock } from './clock';
import { emitSimulatedPhoneEvent } from './events';
import { changeSimulatedPhoneSettings, recordedNativeCalls, simulateAppStart } from './simulatedPhone';
import type { SimulatedPhone } from './types';

const phone: SimulatedPhone = {
  link(url, { start = false } = {}) {
    if (start) simulateAppStart({ link: url });
    else emitSimulatedPhoneEvent('link', url);
  },
  tapNotification(command, { start = false } = {}) {
    if (start) simulateAppStart({ notification: { command } });
    else emitSimulatedPhoneEvent('notification', { command });
  },
  back: () => emitSimulatedPhoneEvent('back', undefined),
  background(ms) {
    emitSimulatedPhoneEvent('appState', 'background');
    // The clock moves between the two events, so listeners that compare Date.now() see the time
    // pass: background(60000) puts them at least a minute apart.
    advanceClock(ms);
    emitSimulatedPhoneEvent('appState', 'active');
  },
  set: changeSimulatedPhoneSettings,
  calls: recordedNativeCalls,
};

if (process.env.EXPO_PUBLIC_PRODUCTION === 'false') window.phone = phone;
