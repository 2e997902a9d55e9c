/*
 * Shows a label that counts up by one per second from mounting until unmounting, formatted as
 * hours, minutes and seconds.
 */
import { Colors } from '@pelloq/business/look';
import { Text } from '@pelloq/ui-kit/text';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** The time since it appeared. */
export function RecordingClock() {
  const [seconds, setSeconds] = useState(0);

  useEffect(() => {
    const timer = setInterval(() => setSeconds(last => last + 1), 1000);
    return () => clearInterval(timer);
  }, []);

  return (
    <View style={styles.clock}>
      <Text style={styles.time}>{clockText(seconds)}</Text>
    </View>
  );
}

/**
 * Rounds each part down and pads it to two digits: 3725 gives 1.03, 2.08 and 5, shown as 01:02:05.
 */
const clockText = (seconds: number) =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60].map(part => String(Math.floor(part)).padStart(2, '0')).join(':');

const styles = StyleSheet.create({
  clock: { position: 'absolute', bottom: '100%', alignSelf: 'center', marginBottom: 12 },
  time: { fontSize: 16, fontWeight: 'bold', color: Colors.White },
});
