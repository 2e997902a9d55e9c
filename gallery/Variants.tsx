/*
 * Keeps the index of the chosen tab and calls only that variant's function, in the order of the
 * record's keys. The record needs at least one entry.
 */
import { PageIndicator2 } from '@pelloq/records/page-indicator';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Displays one of several full-screen samples, with tabs to switch between them. */
export function Variants({ variants }: { variants: Record<string, () => ReactNode> }) {
  const names = Object.keys(variants);
  const [index, setIndex] = useState(0);

  // The key remounts the sample on every switch, so no state carries over between variants.
  return (
    <View style={styles.fill}>
      <PageIndicator2
        data={names}
        textExtractor={name => name}
        activeIndex={index}
        onItemPress={(_, pressed) => setIndex(pressed)}
      />
      <View key={index} style={styles.fill}>
        {variants[names[index]]()}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
