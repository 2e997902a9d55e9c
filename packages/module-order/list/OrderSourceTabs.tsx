/*
 * Draws one tab for each entry of `naviTabs` and underlines the one that equals `mode`. The choice
 * itself lives with the caller, which gets the pressed value through `onPress` and passes the new
 * `mode` back. A press on the selected tab is reported too, because `useOrderViewMode` resets the
 * list on it.
 */
import { useApplicationContext } from '@pelloq/application';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { naviTabs, type OrderViewMode } from './useOrderViewMode';

type SourceSwitchProps = { mode: OrderViewMode; onPress: (mode: OrderViewMode) => void };

/** Tabs in the screen's header that switch between the Pelloq and the Qintara orders. */
export function OrderSourceTabs({ mode, onPress }: SourceSwitchProps) {
  const { primaryColor, PlaceholderTextColor } = useApplicationContext();
  return (
    <View role="tablist" style={styles.row}>
      {naviTabs.map(({ title, value }) => (
        <Touchable
          key={value}
          role="tab"
          aria-selected={value === mode}
          onPress={() => onPress(value)}
          style={styles.source}
        >
          <Text style={[styles.title, { color: value === mode ? primaryColor : PlaceholderTextColor }]}>{title}</Text>
          {value === mode && <View style={[styles.line, { backgroundColor: primaryColor }]} />}
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The line is positioned absolutely, so it takes no space and the title doesn't move when its tab
 * is selected. The fixed height of `source` gives the line its bottom edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 24 },
  source: { alignItems: 'center', justifyContent: 'center', height: 44 },
  title: { fontSize: 16, fontWeight: '500' },
  line: { position: 'absolute', bottom: 0, width: 20, height: 2, borderRadius: 1 },
});
