/*
 * Shows a running time above its parent, driven by a one-second interval that lives as long as the
 * component. The count is for display only; `useCameraCapture` measures the video's duration
 * itself.
 */
import { Colors } from '@pelloq/look';
import { splitSeconds } from '@pelloq/ui-kit/countdown';
import { Text } from '@pelloq/ui-kit/text';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Shows the duration of the current recording, counted from when this component mounts. */
export function RecordingTimer() {
  const [seconds, setSeconds] = useState(0);
  const { hour, minute, second } = splitSeconds(seconds);

  useEffect(() => {
    // The updater form is needed because this effect runs once and would otherwise keep seeing 0.
    const timer = setInterval(() => setSeconds(last => last + 1), 1000);
    return () => clearInterval(timer);
  }, []);

  return (
    <View style={styles.clock}>
      <Text style={styles.time}>{`${hour}:${minute}:${second}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  clock: { position: 'absolute', bottom: '100%', alignSelf: 'center', marginBottom: 12 },
  time: { fontSize: 16, fontWeight: 'bold', color: Colors.White },
});
