import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Covers its parent, so that nothing in it can be pressed for `duration` milliseconds after mounting. */
export function PressBlocker({ duration }: { duration: number }) {
  const [isBlocking, setBlocking] = useState(true);
  useEffect(() => {
    const end = setTimeout(setBlocking, duration, false);
    return () => clearTimeout(end);
  }, [duration]);

  // Without `collapsable={false}`, phones remove a view that shows nothing, and presses reach the views below.
  return isBlocking && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
