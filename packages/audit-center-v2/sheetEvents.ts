import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { DeviceEventEmitter } from 'react-native';

export const emitSheetEvent = (name: string, value?: boolean) => DeviceEventEmitter.emit(name, value);

/**
 * Subscribes to an event while the screen is focused. Other approval screens further down the stack have sheets with
 * the same event names, which must not react.
 */
export function useSheetEvent(name: string, listener: (value?: boolean) => void) {
  const isFocused = useIsFocused();
  const handleEvent = useEffectEvent(listener);

  useEffect(() => {
    if (!isFocused) return;
    const subscription = DeviceEventEmitter.addListener(name, (value?: boolean) => handleEvent(value));
    return () => subscription.remove();
  }, [name, isFocused]);
}
