import { SwipeTabs } from '@pelloq/ui-kit/swipe-tabs';
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UnderlinedTabs } from '../look/UnderlinedTabs';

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
        renderBar={() => (
          <UnderlinedTabs
            large
            tabs={tabs}
            activeKey={tabs[index].key}
            onChange={key => setIndex(tabs.findIndex(tab => tab.key === key))}
            style={styles.bar}
          />
        )}
        renderScene={({ key }) => (key === 'first' ? performance : credit)}
      />
    </View>
  );
}

const BAR_HEIGHT = 48;

const styles = StyleSheet.create({
  bar: { width: '50%', height: BAR_HEIGHT },
});
