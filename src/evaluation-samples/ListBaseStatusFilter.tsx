/*
 * Draws a row of tabs from a constant table and tells its parent which one was pressed. The bar
 * keeps the selection itself and takes no selected key from outside, so the parent has to hold a
 * matching copy that starts with the same tab.
 */
import { Colors } from '@pelloq/look';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Images } from '../images';

/**
 * `as const` keeps the keys as literal types, from which `EvaluationTab` is derived. A new entry
 * here also needs a card in the list screen, which looks up its component by this key.
 */
const tabs = [
  { name: '评价结果', key: 'evaluation', count: 5 },
  { name: '预警结果', key: 'warning', count: 5 },
  { name: '评级结果', key: 'level', count: 5 },
] as const;

export type EvaluationTab = (typeof tabs)[number]['key'];

/** Tab bar that switches between the sample lists of evaluations, warnings and ratings. */
export function ListBaseStatusFilter({ onChange }: { onChange: (key: EvaluationTab) => void }) {
  const [selected, setSelected] = useState<EvaluationTab>('evaluation');

  return (
    <View style={styles.bar}>
      <ScrollView horizontal role="tablist" showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tabs}>
        {tabs.map(({ name, key, count }) => {
          // Just one tab matches, since the keys are unique. For the first entry the label reads
          // "评价结果(5)".
          const isSelected = key === selected;
          return (
            <Touchable
              key={key}
              role="tab"
              aria-selected={isSelected}
              onPress={() => {
                setSelected(key);
                // Also runs when the selected tab is pressed again, so `onChange` must tolerate
                // the same key twice in a row.
                onChange(key);
              }}
              style={styles.tab}
            >
              <Text style={[styles.name, isSelected && styles.selectedName]}>{`${name}(${count})`}</Text>
              {isSelected && <View style={styles.line} />}
            </Touchable>
          );
        })}
      </ScrollView>
      <Image source={Images.icon_filter} style={styles.filter} />
    </View>
  );
}

/**
 * The underline is positioned absolutely, so that it doesn't shift the name when a tab becomes
 * selected.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.White },
  tabs: { gap: 20, paddingHorizontal: 16 },
  tab: { height: 44, alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: 14, color: Colors.PrimaryFontColor },
  selectedName: { fontWeight: '600', color: Colors.PrimaryColor },
  line: {
    position: 'absolute',
    bottom: 2,
    width: 28,
    height: 2,
    borderRadius: 1,
    backgroundColor: Colors.PrimaryColor,
  },
  filter: { width: 20, height: 20, marginHorizontal: 16 },
});
