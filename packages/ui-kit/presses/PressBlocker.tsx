import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Covers its parent and takes all presses for `duration` milliseconds after it mounts. */
export function PressBlocker({ duration }: { duration: number }) {
  const [isBlocking, setBlocking] = useState(true);
  useEffect(() => {
    const end = setTimeout(setBlocking, duration, false);
    return () => clearTimeout(end);
  }, [duration]);

  // Android would leave out a view that only lays out.
  return isBlocking && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
