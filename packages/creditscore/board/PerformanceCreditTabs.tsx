import { SwipeTabs } from '@pelloq/ui-kit/swipe-tabs';
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UnderlinedTabBar } from '../look/UnderlinedTabBar';

type PerformanceCreditPagesProps = {
  performance: ReactElement;
  credit: ReactElement;
  /** Heights of the performance page and the credit page, in this order. */
  heights: [number, number];
  /** Whether the user can swipe between the pages. Set it to false if a page handles horizontal swipes itself. */
  swipeEnabled?: boolean;
};

const tabs = [
  { key: 'first', title: '履约' },
  { key: 'second', title: '信用' },
];

/** Two tabs that show the same kind of data, first for the performance of suppliers and then for their credit. */
export function PerformanceCreditTabs({ performance, credit, heights, swipeEnabled }: PerformanceCreditPagesProps) {
  const [index, setIndex] = useState(0);
  return (
    <View style={{ height: BAR_HEIGHT + heights[index] }}>
      <SwipeTabs
        tabs={tabs}
        index={index}
        onIndexChange={setIndex}
        swipeEnabled={swipeEnabled}
        renderBar={() => (
          <UnderlinedTabBar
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
