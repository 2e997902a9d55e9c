import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { DeviceEventEmitter } from 'react-native';

/** An event of the device's channel carries one value at most. */
export const emitDeviceEvent = (name: string, value?: boolean) => DeviceEventEmitter.emit(name, value);

/**
 * Hears an event while its screen is in front: details further down the stack have sheets of the same names, which the
 * event doesn't mean.
 */
export function useDeviceEvent(name: string, listener: (value?: boolean) => void) {
  const isFocused = useIsFocused();
  const hear = useEffectEvent(listener);

  useEffect(() => {
    if (!isFocused) return;
    const subscription = DeviceEventEmitter.addListener(name, (value?: boolean) => hear(value));
    return () => subscription.remove();
  }, [name, isFocused]);
}
