import { Button } from '@pelloq/ui-kit/button';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** A scrollable page of samples. */
export function Samples({ children }: { children: ReactNode }) {
  return <ScrollView contentContainerStyle={styles.samples}>{children}</ScrollView>;
}

type SampleProps = { name: string; style?: StyleProp<ViewStyle>; children: ReactNode };

/**
 * Displays one state of a component on a white background, below its name. `style` replaces the default layout, a
 * wrapping row.
 */
export function Sample({ name, style, children }: SampleProps) {
  return (
    <View>
      <Text style={styles.name}>{name}</Text>
      <View style={[styles.area, style ?? styles.row]}>{children}</View>
    </View>
  );
}

type SampleButtonProps = { name: string; onPress: () => void };

/** Button that opens or changes a component whose states can't be shown side by side. */
export function SampleButton({ name, onPress }: SampleButtonProps) {
  return <Button round="both" title={name} style={styles.button} textStyle={styles.buttonText} onPress={onPress} />;
}

const styles = StyleSheet.create({
  samples: { paddingBottom: 40 },
  name: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 6, fontSize: 13, color: Palette.Text.Subordinate },
  area: { backgroundColor: '#fff' },
  button: { minWidth: 80, paddingHorizontal: 12 },
  buttonText: { fontSize: 15 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16, padding: 16 },
});
