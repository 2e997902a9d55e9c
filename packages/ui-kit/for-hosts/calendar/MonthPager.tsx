import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SnapScroller } from '../../snap-scroller/SnapScroller';

type MonthPagerProps = {
  horizontal: boolean;
  width: number;
  height: number;
  /** The open page. */
  index: number;
  onTurn: (index: number) => void;
  renderPage: (index: number) => ReactNode;
};

/** A hundred years either way: pages keep their places on one long strip, so that nothing jumps back under the finger. */
export const middlePage = 1200;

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
        count={2 * middlePage + 1}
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
            // Else a phone takes the month's days out and puts them back whenever this changes.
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
