import { useMouseDragScroll } from '@pelloq/ui-kit/mouse-drag';
import type { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';

/** Scrolls a horizontal row of tabs to the active one. Each tab reports its centre with `setCentre`. */
export function useScrollToActiveTab(activeIndex = -1) {
  const scroller = useRef<ScrollView>(null);
  useMouseDragScroll(scroller);
  const { width } = useWindowDimensions();
  const [centres, setCentres] = useState<Record<number, number>>({});

  const centre = centres[activeIndex];
  useEffect(() => {
    if (centre !== undefined) scroller.current?.scrollTo({ x: centre - width / 2 });
  }, [centre, width]);

  return {
    scroller,
    centres,
    setCentre: (index: number, x: number) => setCentres(before => ({ ...before, [index]: x })),
  };
}
