import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SnapScroller } from '../../snap-scroller/SnapScroller';

type MonthPagerProps = {
  horizontal: boolean;
  width: number;
  height: number;
  /** Index of the visible page. */
  index: number;
  onTurn: (index: number) => void;
  renderPage: (index: number) => ReactNode;
};

/**
 * Index of the initially visible page. There are 100 years of months on either side of it. This allows fixed positions
 * for all pages, so the scroll position never has to be reset during a swipe.
 */
export const initialMonthPage = 1200;

export function MonthPager({ horizontal, width, height, index, onTurn, renderPage }: MonthPagerProps) {
  const [passing, setPassing] = useState<number>();
  const shown = passing ?? index;
  const length = horizontal ? width : height;

  return (
    <View style={{ width, height }}>
      <SnapScroller
        paging
        horizontal={horizontal}
        size={length}
        step={length}
        count={2 * initialMonthPage + 1}
        index={index}
        onPass={setPassing}
        onRest={page => {
          setPassing(undefined);
          if (page !== index) onTurn(page);
        }}
      >
        {[shown - 1, shown, shown + 1].map(page => (
          <View
            key={page}
            aria-hidden={page !== shown}
            // Prevents view flattening, which would remove and re-add all day views whenever `aria-hidden` changes.
            collapsable={false}
            style={[styles.page, { [horizontal ? 'left' : 'top']: page * length }]}
          >
            {renderPage(page)}
          </View>
        ))}
      </SnapScroller>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { position: 'absolute' },
});
