import { WithErrorBoundary } from '@pelloq/error-report/boundary';
import { Button } from '@pelloq/ui-kit/button';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

export const title = 'Error report';

/** The reports go to a port where nobody listens. */
const Guarded = WithErrorBoundary({ initParams: { dsn: 'http://key@localhost:9/1' } })(Failures);

export function Page() {
  return <Guarded />;
}

function Failures() {
  const [isBroken, setBroken] = useState(false);
  if (isBroken) throw new Error('This screen fails while drawing');

  return (
    <View style={styles.buttons}>
      <Button onPress={() => setBroken(true)}>Fail while drawing</Button>
      <Button
        onPress={() =>
          setTimeout(() => {
            throw new Error('A script fails');
          })
        }
      >
        Fail elsewhere
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 16, padding: 16 },
});
