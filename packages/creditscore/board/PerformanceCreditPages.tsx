import { SwipeTabs } from '@pelloq/ui-kit/swipe-tabs';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../look';

type PerformanceCreditPagesProps = {
  performance: ReactElement;
  credit: ReactElement;
  /** Of each page, in this order. */
  heights: [number, number];
  /** False where the pages have a use of their own for a finger that moves sideways. */
  swipeEnabled?: boolean;
};

const tabs = [
  { key: 'first', title: '履约' },
  { key: 'second', title: '信用' },
];

/** The same about suppliers' performance and about their credit. */
export function PerformanceCreditPages({ performance, credit, heights, swipeEnabled }: PerformanceCreditPagesProps) {
  const [index, setIndex] = useState(0);
  return (
    <View style={{ height: BAR_HEIGHT + heights[index] }}>
      <SwipeTabs
        tabs={tabs}
        index={index}
        onIndexChange={setIndex}
        swipeEnabled={swipeEnabled}
        renderBar={() => <PerformanceCreditTabs index={index} onIndexChange={setIndex} />}
        renderScene={({ key }) => (key === 'first' ? performance : credit)}
      />
    </View>
  );
}

type PerformanceCreditTabsProps = { index: number; onIndexChange: (index: number) => void };

const PerformanceCreditTabs = ({ index, onIndexChange }: PerformanceCreditTabsProps) => (
  <View role="tablist" style={styles.bar}>
    {tabs.map(({ key, title }, position) => {
      const isShown = position === index;
      return (
        <Touchable
          key={key}
          role="tab"
          aria-selected={isShown}
          onPress={() => onIndexChange(position)}
          style={styles.tab}
        >
          <Text style={[styles.title, isShown && styles.shown]}>{title}</Text>
          <View style={[styles.line, isShown && styles.shownLine]} />
        </Touchable>
      );
    })}
  </View>
);

const BAR_HEIGHT = 48;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', width: '50%', height: BAR_HEIGHT },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 6 },
  title: { fontSize: 18, color: Colors.PlaceholderTextColor },
  shown: { fontWeight: 'bold', color: Colors.LinkColor },
  line: { width: 20, height: 2, borderRadius: 1 },
  shownLine: { backgroundColor: '#1A66FF' },
});
