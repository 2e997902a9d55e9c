/*
 * Provokes two failures beneath a reporting error boundary, one during rendering and one from a
 * timer.
 */
import { WithErrorBoundary } from '@pelloq/error-report/boundary';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SampleButton } from '../Sample';

export const title = 'Error report';

/** Sends its error reports to a port without a server. */
const Guarded = WithErrorBoundary({ initParams: { dsn: 'http://key@localhost:9/1' } })(Failures);

export function Page() {
  return <Guarded />;
}

function Failures() {
  const [isBroken, setBroken] = useState(false);
  // Thrown during rendering because an error boundary catches errors from there, but not from
  // press handlers. The button therefore only sets the state, and the next render fails.
  if (isBroken) throw new Error('This screen fails while drawing');

  return (
    <View style={styles.buttons}>
      <SampleButton name="Fail while drawing" onPress={() => setBroken(true)} />
      <SampleButton
        name="Fail elsewhere"
        onPress={() =>
          setTimeout(() => {
            // By now React's rendering and the press handler have both finished, so no boundary
            // catches this and it surfaces as an uncaught script error.
            throw new Error('A script fails');
          })
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { alignItems: 'flex-start', gap: 16, padding: 16 },
});
